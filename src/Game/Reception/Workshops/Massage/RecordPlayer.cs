/*
 * Plays music that opens and closes a dance floor. AddTo builds player, lights and three dancer
 * places from two pieces. OnStart leaves everything off; Action opens the floor and starts the
 * looping motions, which are kept in a shared list so that BreakAction can end them. BreakAction
 * also sends the dancers away before the floor shrinks and disappears.
 */
using Game.Reception.Activities;
using Game.Reception.Activities.Places;
using Game.Reception.Dolls;

namespace Game.Reception.Workshops.Massage;

/// <summary>
/// A record player. While its record turns, dolls can dance on the floor before it; without music they all leave the dance floor.
/// </summary>
public sealed class RecordPlayer : StationaryActivity
{
    /// <summary>
    /// The arm's angle while the music plays; it turns back to 0 when the music stops.
    /// </summary>
    const float ArmOnRecord = -18, PopSeconds = 0.4f, LightSeconds = 0.4f;

    static readonly Color buttonColorIsOn = Color.Hex("#8CF08A"), buttonColorIsOff = Color.Hex("#FF8A7A");

    static readonly ParticleEffect notes = new("floor4/note-1", "floor4/note-2")
    {
        Rate = 1.4f, Loops = true, StartsFull = true, Life = (1.8f, 2.6f), Source = ParticleSource.Ellipse, Area = new(1.8f, 0.2f),
        Speed = (0.5f, 0.9f), Fan = 50,
        Size = (0.6f, 0.85f), Rotation = (-12, 12), Spin = (-16, 16),
        Colors = [Color.Hex("#FF7FA6"), Color.Hex("#FFB938"), Color.Hex("#7C8CF0")],
        SizeOverLife = [0, 1, 1], AlphaOverLife = [1, 1, 0],
    };

    /// <summary>
    /// The endless motions of the current music. They don't finish by themselves, so whatever is
    /// started here must also be killed in BreakAction.
    /// </summary>
    readonly List<Tween> moving = [];

    public required Node Disc { get; init; }
    public required Node Arm { get; init; }
    public required Sprite Button { get; init; }
    public required Particles Notes { get; init; }
    public required Node DanceFloor { get; init; }
    public required Sprite[] Lights { get; init; }
    public required ActivityTaker[] Dancers { get; init; }

    public static void AddTo(Piece player, Piece floor)
    {
        // The local functions put lights and dancer places on the floor's piece, not on the
        // player's, so they appear and disappear together with the floor.
        Sprite Light(int number) => floor.Put($"floor4/dance-floor-light-{number}", "centre").Require<Sprite>();
        ActivityTaker Dancer(float x, float y) => floor.AddPlace(new(x, y), new(1.4f, 3.2f), _ => new Place
        {
            TakerType = TakerType.RECORD_PLAYER, CabinetType = floor.Cabinet, Animation = ["dance_0", "dance_1", "dance_2"],
        });
        player.Touchable().Add(new RecordPlayer
        {
            Disc = player.Put("floor4/record-player-disc", "disc"), Arm = player.Put("floor4/record-player-arm", "arm", 2),
            Button = player.Put("floor4/record-player-button", "button", 2).Require<Sprite>(), Notes = player.Effect("notes", notes),
            DanceFloor = floor.Node, Lights = [Light(1), Light(2)], Dancers = [Dancer(-1.3f, 0.1f), Dancer(0, -0.2f), Dancer(1.3f, 0.1f)],
        });
    }

    /// <summary>
    /// The floor starts inactive, so there is nowhere to dance until the first Action.
    /// </summary>
    protected override void OnStart()
    {
        Button.Tint = buttonColorIsOff;
        DanceFloor.Active = false;
    }

    public override void Action(ActivityTaker? taker)
    {
        // A shrink from BreakAction may still be running; left alone, it would hide the floor
        // again as soon as it was done.
        DanceFloor.KillTweens();
        DanceFloor.Active = true;
        // Starts from 0.01, the size to which BreakAction shrinks the floor.
        DanceFloor.ScaleTo(1, PopSeconds).From(new Vector2(0.01f)).With(Ease.OutBack);
        Button.Tint = buttonColorIsOn;
        Notes.Play();
        Arm.TurnTo(ArmOnRecord, PopSeconds);
        // The two lights fade in opposite directions at the same pace, so one brightens while the
        // other dims.
        moving.AddRange(
        [
            Disc.TurnBy(-360, 1.8f).With(Ease.Linear).Loop(-1, LoopMode.AddUp),
            Node.ScaleTo(new Vector2(1.015f, 0.985f), LightSeconds).BackAndForth(),
            Lights[0].FadeTo(1, LightSeconds).From(0).Loop(mode: LoopMode.BackAndForth),
            Lights[1].FadeTo(0, LightSeconds).From(1).Loop(mode: LoopMode.BackAndForth),
        ]);
    }

    public override void BreakAction(ActivityTaker? taker)
    {
        // Dancers leave first, while their floor is still active.
        foreach (var place in Dancers) SendOff(place);
        foreach (var motion in moving) motion.Kill();
        moving.Clear();
        // A killed motion leaves the player at whatever stretch it had, for example 1.015 by
        // 0.985, so its scale is led back to 1.
        Node.ScaleTo(1, PopSeconds);
        DanceFloor.KillTweens();
        // The floor is switched off only after the shrink of 0.4 seconds, or the shrinking could
        // not be seen.
        DanceFloor.ScaleTo(0.01f, PopSeconds).With(Ease.InBack).OnDone(() => DanceFloor.Active = false);
        Button.Tint = buttonColorIsOff;
        Notes.Stop();
        Arm.TurnTo(0, PopSeconds);
        AudioController.PlaySound("tap");
    }

    /// <summary>
    /// Ends a doll's dance, lets it stand idle and passes a random value between 2 and 5 to
    /// ActivateMoving. A place that is empty, or whose activity has no PersonageController, is
    /// skipped.
    /// </summary>
    static void SendOff(ActivityTaker place)
    {
        if (place.CurrentActivity?.Node.Get<PersonageController>() is not { } doll) return;
        doll.ForceBreakCurrentTaker();
        doll.StandIdle();
        doll.ActivateMoving(Chance.Range(2, 5));
    }
}
