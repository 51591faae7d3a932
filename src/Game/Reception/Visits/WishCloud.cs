namespace Game.Reception.Visits;

/// <summary>The cloud in which a visitor speaks in pictures.</summary>
public sealed class WishCloud : Component
{
    public required EmojiCloud wishCloudView { get; init; }

    public EmojiReaction EmojiReaction => wishCloudView.Emoji;

    /// <summary>True while the cloud is shown and can be tapped.</summary>
    public bool IsInteractable => wishCloudView.IsShown;

    public void Show(Reaction reaction) => wishCloudView.Show(reaction);

    public void Hide() => wishCloudView.Hide();
}
