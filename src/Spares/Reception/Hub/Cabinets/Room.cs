namespace Spares.Reception.Hub.Cabinets;

/// <summary>The picture of a room, which is pale while the room can't be entered.</summary>
public sealed class Room : Component
{
    const float Pale = 0.5f;

    public required CabinetType currentType { get; init; }
    public required Sprite roomSprite { get; init; }

    public void ActiveRoom() => roomSprite.Tint = roomSprite.Tint.WithAlpha(1);

    public void DeactivateRoom() => roomSprite.Tint = roomSprite.Tint.WithAlpha(Pale);
}
