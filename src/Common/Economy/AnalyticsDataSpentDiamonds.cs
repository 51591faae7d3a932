namespace Common.Economy;

/// <summary>What the player has spent since the present place was entered.</summary>
public static class AnalyticsDataSpentDiamonds
{
    static int countDiamonds;

    public static void IncreaseDiamonds(int count) => countDiamonds += count;

    public static void SetZeroDiamonds() => countDiamonds = 0;

    public static int GetDiamonds() => countDiamonds;
}
