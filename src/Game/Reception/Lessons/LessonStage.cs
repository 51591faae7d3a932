using Game.Reception.Activities.Places;
using Game.Reception.Dolls;
using Game.Reception.Hub;

namespace Game.Reception.Lessons;

/// <summary>
/// The place of a lesson. As long as it is enabled, whatever the child has moved away comes back soon after the touch: the view, the doll,
/// and the floor behind the row of dolls.
/// </summary>
public sealed class LessonStage : Component
{
    const float Patience = 0.5f, Stray = 1.2f, Shift = 1.5f;

    float quiet;
    Routine? way;

    /// <summary>The middle of the view.</summary>
    public required Vector2 View { get; init; }

    /// <summary>The place where the doll waits; null if the lesson needs none.</summary>
    public Vector2? Place { get; init; }

    static ScriptsController Floor => ScriptsController.Instance!;

    /// <summary>The doll that takes part in the lesson.</summary>
    public static PersonageController? Doll => Floor.floorController.GetAllDolls().FirstOrDefault();

    /// <summary>True if everything is where it belongs, or if the child is getting the doll out of its row.</summary>
    public bool IsSet => Enabled && (LacksDoll || !IsRowOpen && !IsElsewhere && !HasStrayed && way is null or { IsOver: true });

    bool LacksDoll => Place != null && Doll == null;

    static bool IsRowOpen => Floor.dollListController.Panel.IsShowPanel;

    bool IsQuiet => quiet >= Patience;

    /// <summary>True while a doll is where a game begins: in a moment Play appears beside her, and she and the view stay there.</summary>
    public static bool IsGoingToPlay => Floor.floorController.GetAllDolls()
        .Any(doll => doll.GetCurrentTaker() is { } place && PlaceKinds.Find(place.TakerType) is { IsEntry: true });

    bool IsElsewhere => !IsGoingToPlay && MathF.Abs(Camera.Main!.Node.X - Floor.floorController.ClampView(View).X) > Shift;

    bool HasStrayed => Place is { } place && Doll is { IsOnDraging: false } doll && !IsGoingToPlay
        && Vector2.Distance(doll.Node.WorldPosition, place) > Stray;

    protected override void OnEnable() => quiet = 0;

    protected override void OnDisable() => way?.Stop();

    protected override void OnUpdate()
    {
        quiet = Pointer.IsDown ? 0 : quiet + Time.Delta;
        if (!IsQuiet || way is { IsOver: false } || LacksDoll) return;
        if (IsRowOpen || IsElsewhere || HasStrayed) way = Run(Restore());
    }

    IEnumerator Restore()
    {
        if (IsRowOpen)
        {
            Floor.dollListController.Panel.Hide();
            yield return Wait.Seconds(Patience);
        }
        if (IsQuiet && IsElsewhere)
        {
            Floor.cameraFollow.Stop();
            yield return Floor.cameraFollow.StartMove(View.X, View.Y, useTween: true, useClamp: true);
        }
        if (IsQuiet && HasStrayed) yield return Wait.Seconds(BringBack(Doll!));
    }

    /// <summary>Lets the doll walk back to its place. Returns the seconds that it needs.</summary>
    float BringBack(PersonageController doll)
    {
        doll.ForceBreakCurrentTaker();
        doll.KillAllMovements();
        doll.MovementController.CorrectPosition();
        doll.EnableMainCollider(true);
        doll.AnimationController.SetWalkAnimation();
        return doll.MovementController.ComeTo(Place!.Value, doll.StandIdle);
    }
}
