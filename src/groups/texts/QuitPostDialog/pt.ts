const texts = {
  title: 'Queres sair do grupo?',
  description:
    'Podes usar o serviço até &&. Depois sais do grupo e não pagas mais nenhuma quota\n\nSe tiveres direito a um reembolso, pede-o até && na secção Reembolsos da tua Carteira',
};

export default texts;
