export default function OnBoardingStack() {
  return null;
}
