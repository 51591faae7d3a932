namespace Game.MiniGames.Salon.Barber.Hair;

/// <summary>One hairstyle of the catalogue.</summary>
/// <param name="HairIndex">The style's number in the catalogue.</param>
/// <param name="Name">The style's name in the doll's art, such as "hair_12".</param>
sealed record HairsData(int HairIndex, string Name)
{
    /// <summary>The name under which a look with this hair is saved.</summary>
    public string SkinName => SkinNames.Write("hair", Name);
}
