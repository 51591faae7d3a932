/*
 * Sends the camera to the node that the wish indication reports with a press, listening only while
 * enabled; it must lie on the node with the CameraFollow.
 */
using Game.Reception.Hub;

namespace Game.Reception.Indicators;

/// <summary>Moves the view to the doll whose wish was pressed.</summary>
public sealed class LookAtWishIndicator : Component
{
    public required AvatarWishIndication _avatarWishIndication { get; init; }

    protected override void OnEnable() => _avatarWishIndication.OnPressed += CameraFollowMoveToPosition;

    protected override void OnDisable() => _avatarWishIndication.OnPressed -= CameraFollowMoveToPosition;

    void CameraFollowMoveToPosition(Node target) => Node.Require<CameraFollow>().GoTo(target);
}
