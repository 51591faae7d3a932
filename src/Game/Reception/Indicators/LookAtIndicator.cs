/*
 * Sends the camera to the node that either indication reports with a press, listening only while
 * enabled.
 */
using Game.Reception.Hub;

namespace Game.Reception.Indicators;

/// <summary>Moves the view to the ball or the visitor whose indicator was pressed.</summary>
public sealed class LookAtIndicator : Component
{
    public required VisitorIndication _visitorIndication { get; init; }
    public required BallsIndication _ballsIndication { get; init; }

    protected override void OnEnable()
    {
        // A press while the visitor is in view raises another event, so the camera isn't moved for
        // it.
        _visitorIndication.OnPressedIfTargetNotVisible += CameraFollowMoveToPosition;
        _ballsIndication.OnPressed += CameraFollowMoveToPosition;
    }

    protected override void OnDisable()
    {
        _visitorIndication.OnPressedIfTargetNotVisible -= CameraFollowMoveToPosition;
        _ballsIndication.OnPressed -= CameraFollowMoveToPosition;
    }

    /// <summary>
    /// CameraFollow is looked up on this component's own node, so both must lie on the same one.
    /// </summary>
    void CameraFollowMoveToPosition(Node target) => Node.Require<CameraFollow>().GoTo(target);
}
