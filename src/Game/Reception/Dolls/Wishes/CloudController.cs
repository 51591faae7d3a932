using Game.Reception.Hub;

namespace Game.Reception.Dolls.Wishes;

/// <summary>The cloud over a doll's head: it opens at once, and a moment later shows the wish or what the doll says.</summary>
public sealed class CloudController : Component, ITapIndexPrioryty.IPointerClickHandler
{
    const float PictureDelay = 0.3f;

    /// <summary>
    /// How far the cloud can move from over the doll's head, to the side and down, in units. Beside the head it may be a little lower, but it
    /// never covers a face.
    /// </summary>
    const float Farthest = 1.7f, Lowest = 0.45f, LowerAside = 0.15f;

    /// <summary>The distance at which two clouds don't cover each other: one wish on another would look like a single one.</summary>
    const float Apart = 1.9f;

    /// <summary>The highest speed at which the cloud moves to another place, in units a second.</summary>
    const float Speed = 15;

    /// <summary>The middle of the touch area while the cloud is right over the head.</summary>
    public static readonly Vector2 Touched = new(0, 1.1f);

    Routine? showCoroutine;
    EmojiReactionData? memoriedWish;

    public event Action? onTap, onHide;

    /// <summary>Raised when a wish can be seen.</summary>
    public event Action<EmojiReactionData>? onShow;

    /// <summary>Beside the cloud, where a small hand may still mean it, the buttons around an armchair's guest come first.</summary>
    public int HitIndexTap => Cloud.Covers(HitChecker.Finger) ? 1 : 0;

    public required EmojiCloud Cloud { get; init; }

    /// <summary>The doll below the cloud; null for a cloud that only speaks.</summary>
    public PersonageController? Doll => field ??= Node.GetInParents<PersonageController>();

    public bool isShowed { get; private set; }

    protected override void OnCreate() => Node.Require<Collider>().Enabled = false;

    protected override void OnEnable() => HitChecker.endTap += Tap;

    protected override void OnDisable() => HitChecker.endTap -= Tap;

    /// <summary>Keeps a wish from lying under the buttons at the sides of the screen. Out of view, a sign at the edge shows it.</summary>
    protected override void OnLateUpdate()
    {
        if (!isShowed || Doll == null || Camera.Main is not { } camera) return;
        var goal = camera.View.Contains(Node.WorldPosition) ? FindPlace(CornerPlace.FreeIn(camera)) : default;
        if (goal == Cloud.Aside) return;
        var (way, step) = (goal - Cloud.Aside, Speed * Time.Delta);
        Cloud.Aside = way.Length() <= step ? goal : Cloud.Aside + Vector2.Normalize(way) * step;
        Node.Require<Collider>().Offset = Touched + Cloud.Aside;
    }

    /// <summary>
    /// The cloud's way to the free part of the view. It only depends on where the dolls are, so that the cloud glides when the view is pulled.
    /// </summary>
    Vector2 FindPlace(Box free)
    {
        var (over, half) = (Cloud.Area.Center - Cloud.Aside, Cloud.Area.Size / 2);
        var way = Vector2.Clamp(over, free.Min + half, free.Max - half) - over;
        var aside = MathF.Min(MathF.Abs(way.X), Farthest);
        foreach (var other in Others())
        {
            var between = other.Area.Center - over;
            if (between.X * way.X > 0 && MathF.Abs(between.Y) < Apart) aside = MathF.Min(aside, MathF.Max(0, MathF.Abs(between.X) - Apart));
        }
        return new(MathF.CopySign(aside, way.X), Math.Clamp(way.Y, -Lowest - LowerAside * aside, 0));
    }

    /// <summary>The clouds of the other dolls, and that of the visitor, who always has a wish.</summary>
    IEnumerable<EmojiCloud> Others()
    {
        if (ScriptsController.Instance is not { } floor) return [];
        var dolls = floor.floorController.dolls.Where(doll => doll != Doll && doll.ControllerCloud is { isShowed: true, Node.IsLive: true });
        var visitors = floor.freePlaces?.KeptInSight.Select(node => node.Get<Visits.Visitor>()).OfType<Visits.Visitor>() ?? [];
        return dolls.Select(doll => doll.ControllerCloud.Cloud).Concat(visitors.Select(visitor => visitor.WishCloud.wishCloudView));
    }

    void Tap()
    {
        if (!FBRemoteConfig.IsOn(ConfigKey.AB_task_target) || ScriptsController.Instance?.hitChecker is not { IsTap: true } touch
            || touch.targetCloud != this) return;
        Node.PunchScale(0.12f, 0.3f, 3);
        Doll?.WishCloudClick();
        onTap?.Invoke();
    }

    public static EmojiReactionData? GetActivityEmoji(WishActivityType type) => WishPictures.For(type);

    public static EmojiReactionData? GetTakerEmoji(WishTakerType type) => WishPictures.For(type);

    /// <param name="thing">The thing that is meant, because children who can't read look for the same picture.</param>
    public void ShowWish(WishActivityType type, Node? thing = null) => ShowWish(WishPictures.For(type, thing));

    public void ShowWish(WishTakerType type, Node? place = null) => ShowWish(WishPictures.For(type, place));

    void ShowWish(EmojiReactionData? wish) => Show(wish == null ? [] : [wish], () =>
    {
        if (wish == null) return;
        memoriedWish = wish;
        onShow?.Invoke(wish);
    });

    /// <summary>Shows the last wish once more.</summary>
    public void ShowWishCloud()
    {
        if (memoriedWish != null) Show([memoriedWish]);
    }

    public void ShowEmoji(EmojiReactionData[]? phrase)
    {
        if (phrase != null) Show(phrase, isSpeech: true);
    }

    /// <summary>Shows pictures in the cloud. A new request replaces one that is still waiting.</summary>
    void Show(EmojiReactionData[] pictures, Action? then = null, bool isSpeech = false)
    {
        showCoroutine?.Stop();
        if (!Node.IsLive) return;
        Cloud.IsSpeech = isSpeech;
        if (!isShowed) Cloud.Show(Array.Empty<EmojiReactionData>());
        Cloud.Emoji.Hide();
        isShowed = Node.Require<Collider>().Enabled = true;
        showCoroutine = Run(ShowPictures());

        IEnumerator ShowPictures()
        {
            yield return Wait.Seconds(PictureDelay);
            Cloud.Emoji.Show(pictures);
            then?.Invoke();
        }
    }

    public void HideWishCloud()
    {
        onHide?.Invoke();
        showCoroutine?.Stop();
        if (!isShowed) return;
        isShowed = Node.Require<Collider>().Enabled = false;
        Cloud.Hide();
    }
}
