/*
 * Loops face animations on the skeleton and switches the two layers of make-up by kind. One table
 * links each kind to its slots: it drives the tint of the doll's own layer and also limits which
 * kinds of sprites can be switched. Showing one layer doesn't hide the other, so a caller who
 * wants only one has to switch both.
 */
namespace Spares.Characters.Clients;

/// <summary>
/// A client whose face fills the screen. It has two layers of make-up: its own, and sprites that the game lays over it. Each part of both
/// can be shown alone.
/// </summary>
public sealed class SkeletalBigHeadClientController : SkeletalClientClothAndMakeUpStateControllerHead
{
    static readonly (TypeSetOnPersItems Type, string[] Slots)[] skeletal =
    [
        (TypeSetOnPersItems.Brows, ["brow_near", "brow_far"]), (TypeSetOnPersItems.Eyeshadows, ["shadow"]),
        (TypeSetOnPersItems.Eyeslashes, ["lids"]),
        (TypeSetOnPersItems.Lips, ["mouth"]),
    ];

    public string AnimClose { get; init; } = "face_close";
    public string AnimOpen { get; init; } = "face_open";
    public string AnimMouth { get; init; } = "face_mouth";
    public string AnimBlink { get; init; } = "face_blink";
    public string AnimMoveBlink { get; init; } = "face_move_blink";

    /// <summary>The game's sprites over brows, shadows, lashes and lips.</summary>
    public IReadOnlyDictionary<TypeSetOnPersItems, Node[]> SpriteElements { get; init; } = new Dictionary<TypeSetOnPersItems, Node[]>();

    public void CloseEyes() => Loop(AnimClose);

    public void OpenEyes() => Loop(AnimOpen);

    public void FrezeMouth() => Loop(AnimMouth);

    public void StartBlink() => Loop(AnimBlink);

    public void StartMoveBlink() => Loop(AnimMoveBlink);

    void Loop(string animation)
    {
        // Asking again for the animation that is playing does nothing, so its loop goes on
        // undisturbed.
        if (SkeletonAnimator.Playing()?.Animation != animation) SkeletonAnimator.Play(animation, loop: true);
    }

    public void ShowSkeletalElements(TypeSetOnPersItems type, bool show)
    {
        // Only the tint changes, so the slot keeps its picture while hidden. Brows tint two slots;
        // a kind without a row changes nothing.
        foreach (var (own, slots) in skeletal)
            if (own == type)
                foreach (var slot in slots) SkeletonAnimator.TintSlot(slot, show ? Color.White : Color.Clear);
    }

    public void ShowSpriteElements(TypeSetOnPersItems type, bool show)
    {
        // Sprites of a kind outside the table, such as Hair, stay as they are even if
        // SpriteElements lists them.
        if (!skeletal.Any(part => part.Type == type)) return;
        foreach (var node in SpriteElements.GetValueOrDefault(type, [])) node.Active = show;
    }

    public void ShowAllSkeletalElements(bool show)
    {
        foreach (var (type, _) in skeletal) ShowSkeletalElements(type, show);
    }

    public void ShowAllSpriteElements(bool show)
    {
        foreach (var (type, _) in skeletal) ShowSpriteElements(type, show);
    }
}
