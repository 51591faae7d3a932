using Game.Reception.Activities;

namespace Game.Reception.Hub.Cabinets;

/// <summary>A shortcut in the hall: it leads a doll into a cabinet from afar.</summary>
public sealed class CabinetIconButton : StationaryActivity
{
    public required CabinetType type { get; init; }

    /// <summary>The doll that goes into the cabinet; null for the served one.</summary>
    public DollsSkinController? TargetDoll { get; set; }

    public override int HitIndexTap => 1;

    public override void Action(ActivityTaker? taker) => Enter();

    public override void BreakAction(ActivityTaker? taker) => Enter();

    void Enter()
    {
        Node.PunchScale(0.15f, 0.3f, 3);
        AudioController.PlaySound("Button - Click");
        var floor = ScriptsController.Instance!.floorController;
        if (TargetDoll is { } doll) floor.SetNextCabinet(type, doll.SkinIndex, doll.SwimsuitSkin);
        else floor.SetNextCabinet(type);
    }
}
