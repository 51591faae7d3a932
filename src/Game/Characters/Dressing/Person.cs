using Game.Characters.Clients;

namespace Game.Characters.Dressing;

/// <summary>An exclusive doll on the stage. It comes in plain clothes and gets its own from the wardrobe.</summary>
public sealed class Person : Component
{
    static readonly Dictionary<TypeSetOnPersItems, string> parts = new()
    {
        [TypeSetOnPersItems.Hair] = "hair",
        [TypeSetOnPersItems.Eyes] = "iris",
        [TypeSetOnPersItems.Clothes] = "outfit",
        [TypeSetOnPersItems.Shoes] = "shoes",
        [TypeSetOnPersItems.Hats] = "hat",
        [TypeSetOnPersItems.Glasses] = "glasses",
        [TypeSetOnPersItems.Necklaces] = "beads",
        [TypeSetOnPersItems.Earrings] = "earrings",
    };

    public required ExclusivePersonData Data { get; init; }

    Skeleton Doll => Node.Require<Skeleton>();

    public static string PartOf(TypeSetOnPersItems type) => parts[type];

    public void ActivatePerson(bool active)
    {
        Node.Active = active;
        if (active) Greet("wave");
    }

    public void ChangeElement(TypeSetOnPersItems typeCloth, string name) => Doll.Wear(parts[typeCloth], name);

    public void Greet(string animation)
    {
        Doll.Play(animation, loop: false);
        Doll.Queue(0, "idle_0", loop: true);
    }

    protected override void OnCreate()
    {
        Doll.Wear("head", Data.Tone);
        Doll.Wear("body", Data.Tone);
        Doll.Play("idle_0");
        Node.Active = false;
    }
}
