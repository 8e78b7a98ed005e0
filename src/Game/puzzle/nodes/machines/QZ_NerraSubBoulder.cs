public sealed class QZ_NerraSubBoulder : QZ_NerraSubNode;
