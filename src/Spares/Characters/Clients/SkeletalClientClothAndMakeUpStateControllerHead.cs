namespace Spares.Characters.Clients;

/// <summary>A client of whom only the head is seen. Here a negative number takes an item off.</summary>
public class SkeletalClientClothAndMakeUpStateControllerHead : SkeletalClientClothAndMakeUpStateController
{
    /// <summary>The names of the mouths in the art, by the named moments of the animations.</summary>
    static readonly Dictionary<string, string> mouths = new()
    {
        ["m_ajar"] = "talk", ["m_closed"] = "smile", ["m_smile"] = "laugh",
        ["m_surprise"] = "surprised"
    };

    string mouth = "";

    protected override bool Has(TypeSetOnPersItems itemType) =>
        itemType is >= TypeSetOnPersItems.Hair and <= TypeSetOnPersItems.Skin or TypeSetOnPersItems.Eyes;

    public override void PutOn(TypeSetOnPersItems itemType, int itemId)
    {
        base.PutOn(itemType, itemId);
        if (itemId < 0 && Has(itemType)) TakeOff(itemType);
        if (itemType == TypeSetOnPersItems.Lips && mouth != "") ShowMouth();
    }

    /// <summary>
    /// Moves the mouth or the lids at the named moments of an animation, and shows items that were only stored by <see cref="SetId"/>.
    /// Names with "Rt" move the doll's right eye and keep the other one open.
    /// </summary>
    protected override void OnMoment(string moment)
    {
        if (mouths.TryGetValue(moment, out var next))
        {
            mouth = next;
            WearRemembered(TypeSetOnPersItems.Lips);
            ShowMouth();
            return;
        }
        EyeState? state = moment switch
        {
            "close" or "close_Rt" => EyeState.Closed,
            "half" or "half_Rt" => EyeState.Half,
            "open" or "open_Rt" => EyeState.Open,
            _ => null
        };
        if (state is not { } lid) return;
        WearRemembered(TypeSetOnPersItems.Eyeslashes);
        WearRemembered(TypeSetOnPersItems.Eyeshadows);
        Lids.Show(moment.EndsWith("_Rt") ? EyeState.Open : lid, lid);
    }

    void ShowMouth()
    {
        var piece = $"mouth/{SkeletonAnimator.Worn("mouth")}.{mouth}";
        if (SkeletonAnimator.Piece(piece) == null) SkeletonAnimator.SetSlot("mouth", null);
        else SkeletonAnimator.FitSlot("mouth", piece);
    }

    public override void LoadItems() { }

    public void Save() => SaveItems();

    /// <summary>
    /// Stores the item's number. Nothing is shown before the next <see cref="PutOn"/> or the next moment of an animation.
    /// </summary>
    public virtual void SetId(TypeSetOnPersItems itemType, int itemId)
    {
        if (Has(itemType) && itemType != TypeSetOnPersItems.Eyes) Remember(itemType, itemId);
    }

    public int GetHairsId() => GetId(TypeSetOnPersItems.Hair);
}
