namespace Common.Characters.Roster;

/// <summary>The hall of a floor, as far as the row of dolls needs to know it.</summary>
public interface IReceptionFloor
{
    int MaxDollsInScene { get; }

    /// <summary>The dolls that stand in the hall now.</summary>
    IReadOnlyList<DollsSkinController> ActiveDollsInReception { get; }

    /// <param name="place">
    /// Where the doll appears: a point of the screen if it comes <paramref name="byDrag"/>, otherwise of the world.
    /// </param>
    /// <param name="needInitialization">False for the doll that is being served, because the game tells it what to do.</param>
    void SetDoll(int skinIndex, Vector2 place, bool byDrag, bool needInitialization, DollTypeBuy dollTypeBuy);

    void RemoveDoll(int skinIndex);

    /// <summary>Lights up the place that would take a doll from the row.</summary>
    /// <param name="feet">The point of the screen where the doll's feet hang; null when it no longer hangs there.</param>
    void ShowPlaceFor(Vector2? feet);
}
