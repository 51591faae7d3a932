namespace Common.Characters.Dressing;

/// <summary>The exclusive dolls. Each has clothes by which everybody knows it.</summary>
public enum OriginalDollType
{
    CROFT_WEEVO, TANSEL_CROFT, PELLIX, DR_QUILLON, LADY_WRENLET, VOLT_PIKKA, LADY_GRAVEL, GLIMMIT_CROFT, VERELLE, GLIMMIT, DOB_DOB,
    SPINDRAKE, MIRTLE, NONE,
}
