using Game.Kit.Fingers;
using Game.Reception.Activities;
using Game.Reception.Hub;

namespace Game.Reception.Salon;

/// <summary>A tapped master waves and says what is done here; a hand shows how to bring the nearest doll.</summary>
public sealed class MasterActivity : StationaryActivity
{
    const string Explanation = "narrator-23";
    const float Above = 1.5f, FarAway = 16, Speaking = 2.4f, Glide = 0.3f, SecondsPerUnit = 0.125f;

    static readonly TakerType[] entries = [TakerType.ENTRY_CHAIR, TakerType.ENTRY_STAND, TakerType.WASH_CHAIR];

    Routine? hint;

    static MasterActivity() => World.RunEnded += () => OnTap = null;

    /// <summary>Some master was tapped.</summary>
    public static event Action? OnTap;

    MasterController Master => field ??= Node.Require<MasterController>();

    public override void Action(ActivityTaker? taker)
    {
        base.Action(taker);
        OnTap?.Invoke();
        if (hint is { IsOver: false } || AudioController.IsSoundPlaying(Explanation)) return;
        hint = Run(Explain());
    }

    IEnumerator Explain()
    {
        Master.Greet(Speaking);
        if (Node.Parent!.AllBelow<ActivityTaker>(inactiveToo: false).FirstOrDefault(place => entries.Contains(place.TakerType)) is not { } entry) yield break;
        if (GetNearlyDoll() is not { } doll) yield break;
        var place = entry.Node.WorldPosition;
        ScriptsController.Instance!.cameraFollow.StartMove(place.X, place.Y, useTween: true, useClamp: true);
        yield return Wait.Seconds(Glide);
        AudioController.PlayVoice(Explanation);
        FingerPlace from = new(doll, new(0, Above)), to = place + new Vector2(0, Above);
        var distance = Vector2.Distance(doll.WorldPosition, place);
        var gesture = distance > FarAway ? Gesture.Point(to, Directions.Down) with { Loops = 2 } : Gesture.DragNDrop(distance * SecondsPerUnit, from, to);
        var tutorial = new FingerTutorial(gesture);
        tutorial.Play();
        HitChecker.startDrag += tutorial.Stop;
        yield return Wait.Seconds(gesture.Seconds * gesture.Loops);
        HitChecker.startDrag -= tutorial.Stop;
    }

    Node? GetNearlyDoll() => ScriptsController.Instance?.floorController.dolls
        .Where(doll => doll is { Node.IsLive: true, IsOnTaker: false })
        .MinBy(doll => Vector2.Distance(doll.Node.WorldPosition, Node.WorldPosition))?.Node;
}
