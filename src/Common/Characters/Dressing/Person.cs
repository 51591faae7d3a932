namespace Common.Characters.Dressing;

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

    /// <summary>Puts on a thing by the name under which looks are saved, such as "outfit/outfit_4".</summary>
    public void ChangeSkin(string name)
    {
        var (part, piece) = SkinNames.Read(name);
        Doll.Wear(part, piece);
    }

    public void ChangeElement(TypeSetOnPersItems typeCloth, string name) => Doll.Wear(typeCloth.Part!, name);

    /// <summary>Shows one of the doll's own pictures in a slot, by the picture's number.</summary>
    public void SetAttachment(string slot, int itemId)
    {
        if (Doll.PiecesFor(slot) is var pieces && itemId >= 0 && itemId < pieces.Count) Doll.FitSlot(slot, pieces[itemId]);
    }

    public void UnsetAttachment(string slot, int itemId)
    {
        if (itemId >= 0 && itemId < Doll.PiecesFor(slot).Count) Doll.SetSlot(slot, null);
    }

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
