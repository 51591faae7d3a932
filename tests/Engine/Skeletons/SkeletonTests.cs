using SkiaSharp;

namespace Tests.Engine.Skeletons;

public class SkeletonTests
{
    readonly HeadlessHost host = Stage.Start();

    static Skeleton Doll(string view = "3_4", float x = 0)
    {
        var doll = World.Scene!.Root.Add("Doll", new(x, -4)).Add(new Skeleton("doll", view));
        doll.Node.Scale = new(0.5f);
        return doll;
    }

    /// <summary>
    /// The expected places come from the tool that made the animations: pixels from the skeleton's own place, y downwards.
    /// </summary>
    [Theory]
    [InlineData("3_4", "walk_0", 0.3f, "hand_near", 4.3f, -324.1f, 26.4f)]
    [InlineData("3_4", "walk_0", 0.3f, "foot_far", 60.2f, -56.4f, -6.1f)]
    [InlineData("3_4", "hang_left", 0.3f, "hand_near", 49.8f, -328.2f, 40.8f)]
    [InlineData("3_4", "trampoline", 0.1f, "hand_far", 70.6f, -302.5f, 17.2f)]
    [InlineData("3_4", "swim", 0.5f, "foot_near", -273.6f, -108.8f, -90.1f)]
    [InlineData("front", "dance_1", 0.5f, "hand_far", 190.4f, -573.4f, 136.1f)]
    public void Bones_are_where_the_animation_puts_them(string view, string animation, float time, string bone, float x,
        float y, float angle)
    {
        var doll = Doll(view);
        doll.Play(animation, speed: 0).Time = time;
        Near(new Vector2(x, -y) / 200 + doll.Node.Position, doll.BoneToWorld(bone));
        Assert.Equal(angle, doll.BoneAngle(bone), 0.1f);
        doll.Node.Scale *= new Vector2(-1, 1);
        Near(new Vector2(-x, -y) / 200 + doll.Node.Position, doll.BoneToWorld(bone));
        Assert.Equal(-angle, doll.BoneAngle(bone), 0.1f);
    }

    [Theory]
    [InlineData(1 / 60f, 1)]
    [InlineData(0.07f, 1)]
    [InlineData(0.1f, 30)]
    public void Every_moment_and_end_is_reported_once_at_any_frame_length(float frame, float speed)
    {
        var doll = Doll();
        List<string> heard = [];
        doll.Moment += heard.Add;
        doll.LoopEnded += track => heard.Add("end of " + track.Animation);
        doll.Ended += track => heard.Add("end of " + track.Animation);
        var swim = doll.Play("swim", speed: speed);
        var spent = 0f;
        for (; heard.Count < 9; spent += frame) host.Step(frame);
        Assert.InRange(spent * speed, 4.2f - 0.001f, 4.2f + frame * speed + 0.001f);
        string[] round = ["splash", "splash", "end of swim"];
        Assert.Equal([.. round, .. round, .. round], heard.Take(9));

        heard.Clear();
        var sitting = doll.Queue(0, "sit_down", speed: speed);
        doll.Queue(0, "sit_idle_0", speed: speed);
        host.RunUntil(() => doll.Playing()!.Animation == "sit_idle_0", 10);
        Assert.True(swim.IsOver && sitting.IsOver);
        string[] rest = ["end of swim", "feetOff", "sit", "end of sit_down"];
        Assert.Equal(rest, heard.SkipWhile(word => word != "end of swim").Take(4));
    }

    [Fact]
    public async Task A_handler_may_start_something_else_and_waiting_tells_what_became_of_it()
    {
        var doll = Doll();
        doll.Moment += moment => { if (moment == "sit") doll.Play("sit_idle_0"); };
        var cut = doll.Play("sit_down");
        host.Run(0.7f);
        Assert.Equal("sit_idle_0", doll.Playing()!.Animation);
        Assert.False(await cut.End);
        var whole = doll.Play("get_up");
        host.Run(1);
        Assert.True(await whole.End);
    }

    [Fact]
    public void Movements_mix_and_higher_tracks_lie_over_lower_ones()
    {
        var doll = Doll();
        doll.Play("idle_0", speed: 0);
        var standing = doll.BoneToWorld("hips");
        doll.Play("sit_idle_0", mix: 0.5f, speed: 0);
        host.Run(0.25f);
        var between = doll.BoneToWorld("hips");
        host.Run(0.3f);
        var seated = doll.BoneToWorld("hips");
        Assert.InRange(standing.Y - seated.Y, 0.4f, 0.6f);
        Near((standing + seated) / 2, between);

        var hand = doll.BoneToWorld("hand_near");
        doll.Play(1, "hang_still", mix: 0, speed: 0);
        Assert.NotEqual(hand, doll.BoneToWorld("hand_near"));
        doll.Clear(1, mix: 0.1f);
        host.Run(0.2f);
        Near(hand, doll.BoneToWorld("hand_near"));
        Assert.Null(doll.Playing(1));
    }

    [Fact]
    public void A_raised_arm_lies_in_front_of_the_hair_until_it_is_down_also_when_its_movement_is_cut_short()
    {
        var doll = Doll("front");
        doll.Play("cheer", speed: 0);
        doll.Play("idle_0", mix: 1);
        host.Run(0.6f);
        Assert.NotNull(doll.Shown("arm_upper_near_raised"));
        host.Run(0.5f);
        Assert.Null(doll.Shown("arm_upper_near_raised"));
    }

    [Fact]
    public void What_is_worn_held_and_felt_can_be_seen()
    {
        World.Scene!.Root.Add("Camera").Add(new Camera());
        var doll = Doll();
        var plain = Look();
        doll.Wear("hair", "hair_1");
        doll.Wear("hat", "hat_2");
        var hatted = Look();
        doll.Wear("hair", "hair_1_hat");
        Assert.Equal(hatted, Look());
        doll.Wear("hat", "");
        doll.Wear("hair", doll.Data.DefaultSkin["hair"]);
        Assert.Equal(plain, Look());

        Action[] changes =
        [
            () => doll.Mood = "sad", () => doll.SetSlot("prop_near", Picture.Load("floor1/cake")), () =>
                doll.TintSlot("hair_front", Color.Hex("#FF0000")),
            () => doll.View = "front", () => doll.Tint = Color.White.WithAlpha(0.5f),
        ];
        var before = plain;
        foreach (var change in changes)
        {
            change();
            var after = Look();
            Assert.NotEqual(before, after);
            before = after;
        }
        doll.Tint = Color.White;
        doll.View = "3_4";
        doll.TintSlot("hair_front", Color.White);
        doll.ClearSlot("prop_near");
        doll.Mood = "";
        Assert.Equal(plain, Look());
    }

    /// <summary>
    /// The piece is striped like hair that was dyed at the barber's. On a floor, its stripes are finer than a pixel and must blend into one
    /// colour.
    /// </summary>
    [Fact]
    public void A_piece_that_is_painted_for_a_close_look_has_no_jagged_lines_from_afar()
    {
        const int density = 4, stripe = 8;
        World.Scene!.Root.Add("Camera").Add(new Camera { Size = 20 });
        var doll = Doll();
        doll.Repaint("hair", (_, _, usual, _) => Recoloring.Of(usual, density, (_, row) =>
        {
            for (var x = 0; x < row.Length; x++) row[x] = x / stripe % 2 == 0 ? 0xFF0000FF : 0xFF00FF00;
        }));
        using var seen = SKBitmap.FromImage(host.Picture());
        var hair = seen.Pixels.Where(pixel => pixel is { Blue: < 20 } && pixel.Red + pixel.Green > 200).ToArray();
        Assert.True(hair.Length > 100);
        Assert.All(hair, pixel => Assert.InRange(pixel.Red, 60, 195));
    }

    [Fact]
    [ExpectError("the view \"front\" has no animation \"walk_0\"")]
    public void A_movement_that_a_view_lacks_is_reported_once_if_it_is_seen()
    {
        List<string> errors = [];
        void Hear(LogKind kind, string text, string source) => errors.Add(text);
        Log.Written += Hear;
        var doll = Doll();
        doll.Play("walk_0");
        doll.View = "front";
        doll.Play("wave");
        host.Run(0.5f);
        Assert.Empty(errors);
        doll.Play("walk_0");
        host.Run(0.5f);
        Log.Written -= Hear;
        Assert.Single(errors);
    }

    [Fact]
    public void A_wrong_name_is_named()
    {
        var doll = Doll();
        Action[] mistakes = [() => doll.Wear("hair", "hair_99"), () => doll.Play("fly"), () => doll.BoneToWorld("tail"),
            () => doll.SetSlot("tail", null), () => doll.View = "back"];
        foreach (var (mistake, name) in mistakes.Zip(["hair_99", "fly", "tail", "tail", "back"]))
            Assert.Contains($"\"{name}\"", Assert.Throws<ArgumentException>(mistake).Message);
    }

    byte[] Look()
    {
        using var picture = host.Picture();
        return picture.PeekPixels().GetPixelSpan().ToArray();
    }

    static void Near(Vector2 expected, Vector2 actual) => Assert.InRange(Vector2.Distance(expected, actual), 0, 0.002f);
}
