namespace Spares.Characters.Looks;

/// <summary>Changes hair and eyes of a skeleton that has no saved look.</summary>
public sealed class PersonageSettings : Component
{
    const int Variants = 7;

    Skeleton Doll => Node.Require<Skeleton>();

    public void SetHair(int index) => Doll.Wear("hair", SkinNames.InOrder(Doll.Data, "hair")[index]);

    public void SetEyes(int index) => Doll.Wear("iris", SkinNames.InOrder(Doll.Data, "iris")[index]);

    /// <summary>Picks hair and eyes at random, among the first few of each.</summary>
    public void SetRandomPersonage()
    {
        SetHair(Chance.Range(0, Math.Min(Variants, SkinNames.InOrder(Doll.Data, "hair").Count)));
        SetEyes(Chance.Range(0, Math.Min(Variants, SkinNames.InOrder(Doll.Data, "iris").Count)));
    }
}
