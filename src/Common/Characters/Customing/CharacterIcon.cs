/*
 * Shows either the plus or the avatar, never both, and passes the button's clicks on together with
 * itself, so that one handler can serve several icons.
 */
namespace Common.Characters.Customing;

/// <summary>A place for one chosen character: its face, or a plus.</summary>
public sealed class CharacterIcon : Component
{
    public event Action<CharacterIcon>? Click;

    public required Button Button { get; init; }
    public required Node Plus { get; init; }
    public required Skeleton Avatar { get; init; }
    public required Node Selected { get; init; }

    public bool IsActive { get; private set; }

    /// <summary>
    /// Works on an empty icon too; the look shows once Activate turns the avatar on.
    /// </summary>
    public void ChangeAvatar(CharacterAppereance look) => AppearenceData.Dress(Avatar, look);

    public void Activate(bool isActive)
    {
        IsActive = Avatar.Node.Active = isActive;
        Plus.Active = !isActive;
    }

    protected override void OnCreate()
    {
        Button.Clicked += () => Click?.Invoke(this);
        Activate(false);
    }
}
