namespace Game.Reception.Visits;

/// <summary>What a visitor says, in pictures.</summary>
public sealed class WishCloud : Component
{
    public required EmojiCloud wishCloudView { get; init; }

    public EmojiReaction EmojiReaction => wishCloudView.Emoji;

    /// <summary>It can be tapped while it is there.</summary>
    public bool IsInteractable => wishCloudView.IsShown;

    public void Show(Reaction reaction) => wishCloudView.Show(reaction);

    public void Hide() => wishCloudView.Hide();
}
