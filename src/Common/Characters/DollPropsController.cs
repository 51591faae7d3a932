namespace Common.Characters;

/// <summary>Puts things into a doll's hands while it uses them, and takes them away again.</summary>
public sealed class DollPropsController : Component
{
    const string Inside = "prop_near_inside";

    static readonly string[] shoes = ["shoe_near", "shoe_far"];

    DollProp? held;

    public Skeleton Doll { get => field ??= Node.Require<Skeleton>(); init; }

    /// <param name="index">The item's number, which chooses among several variants of the prop.</param>
    public void SetProps(ActivityType activityType, int index) => Hold(DollProp.For(activityType), index);

    public void SetProps(TakerType takerType, int index) => Hold(DollProp.For(takerType), 0);

    /// <summary>Shows a prop that only one game uses: a picture among the doll's props, by name.</summary>
    public void SetProps(string name, bool inFarHand = false) => Hold(new([inFarHand ? "prop_far" : "prop_near"], name), 0);

    public void RemoveProps()
    {
        foreach (var slot in held?.Slots ?? []) Doll.ClearSlot(slot);
        Doll.ClearSlot(Inside);
        Doll.TintSlot(Inside, Color.White);
        held = null;
    }

    /// <summary>Gives the perfume in the flask its colour.</summary>
    public void RecolorTakerSlot(ActivityType activityType, Color color)
    {
        if (activityType == ActivityType.PERFUME_FLASK) Doll.TintSlot(Inside, color);
    }

    /// <summary>Takes the shoes off for a bath, or puts them on again. Other kinds of things are ignored.</summary>
    public void ShowAttachments(ItemType type, bool show)
    {
        if (type != ItemType.Shoes) return;
        foreach (var slot in shoes)
            if (show) Doll.ClearSlot(slot);
            else Doll.SetSlot(slot, null);
    }

    void Hold(DollProp? prop, int index)
    {
        if (prop == null) return;
        RemoveProps();
        held = prop;
        foreach (var slot in prop.Slots) Doll.SetSlot(slot, prop.PictureOf(index));
        if (prop.PictureInside(index) is { } inside) Doll.SetSlot(Inside, inside);
    }
}
