using Game.Characters.Clients;

namespace Game.Characters.Dressing;

/// <summary>An exclusive doll on the stage. It comes in plain clothes and gets its own from the wardrobe.</summary>
public sealed class Person : Component
{
    public required ExclusivePersonData Data { get; init; }

    Skeleton Doll => Node.Require<Skeleton>();

    public void ActivatePerson(bool active)
    {
        Node.Active = active;
        if (active) Greet("wave");
    }

    public void ChangeElement(TypeSetOnPersItems typeCloth, string name) => Doll.Wear(typeCloth.Part!, name);

    public void Greet(string animation)
    {
        Doll.Play(animation, loop: false);
        Doll.Queue(0, "idle_0", loop: true);
    }

    protected override void OnCreate()
    {
        Doll.WearTone(Data.Tone);
        Doll.Play("idle_0");
        Node.Active = false;
    }
}
