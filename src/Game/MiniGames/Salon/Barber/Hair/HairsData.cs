namespace Game.MiniGames.Salon.Barber.Hair;

/// <summary>One hairstyle of the catalogue.</summary>
/// <param name="HairIndex">Its number in the catalogue.</param>
/// <param name="Name">As in the doll's art, such as "hair_12".</param>
sealed record HairsData(int HairIndex, string Name)
{
    /// <summary>Under which a doll's look is saved with it.</summary>
    public string SkinName => SkinNames.Write("hair", Name);
}
