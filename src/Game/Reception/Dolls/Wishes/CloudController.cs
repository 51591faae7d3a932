using Game.Reception.Hub;

namespace Game.Reception.Dolls.Wishes;

/// <summary>The cloud over a doll's head: it opens at once, and a moment later shows the wish or what the doll says.</summary>
public sealed class CloudController : Component, ITapIndexPrioryty.IPointerClickHandler
{
    const float PictureDelay = 0.3f;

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
