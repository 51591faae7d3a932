using Common.Kit.Lessons;
using Tests.Engine;
using FingerController = Common.Kit.Lessons.FingerController;

namespace Tests.Common.Kit;

public class LessonPieceTests
{
    readonly HeadlessHost host = Stage.Start();

    static Finger? Hand => World.Scene!.Root.AllBelow<Finger>(inactiveToo: false).FirstOrDefault();

    static Pointing At(float x) => new(TutorialAnimations.Tap_Up, new Vector2(x, 0));

    void Start<T>(T lesson) where T : Component
    {
        host.Start(host.Scene.Name);
        World.Scene!.Root.Add("Camera").Add(new Camera());
        World.Scene.Root.Add(lesson);
    }

    /// <summary>The progress is stored under the scene's own name, and a lesson that was finished is never shown again.</summary>
    [Fact]
    public void A_games_lesson_goes_on_with_each_step_and_is_given_once()
    {
        var told = new List<string>();
        GameTutorial.Step Step(int number) => new(At(number), 1, () => told.Add($"begin {number}"), () => told.Add($"end {number}"));
        Start(new GameTutorial(Step(0), Step(1)));
        host.Run(0.5f);
        Assert.Null(Hand);
        host.Run(1);
        Assert.NotNull(Hand);
        TutorialAction.NextState();
        Start(new GameTutorial(Step(0), Step(1)));
        host.Run(0.1f);
        TutorialAction.NextState();
        TutorialAction.NextState();
        Start(new GameTutorial(Step(0), Step(1)));
        host.Run(2);
        Assert.Equal(["begin 0", "end 0", "begin 1", "begin 1", "end 1"], told);
        Assert.Null(Hand);
    }

    /// <summary>The visit begins at the last step, and the finger still has to point then.</summary>
    [Fact]
    public void A_finger_points_at_one_place_after_the_other()
    {
        FingerController Make()
        {
            var finger = new FingerController { IfNeedSave = true };
            foreach (var x in (float[])[-2, 2]) finger.AddStep(new(FingerAnimations.Tap, new Vector2(x, 0), timeToStart: 0.5f));
            return finger;
        }
        var finger = Make();
        Start(finger);
        host.Run(0.7f);
        Assert.True(Hand!.Tip.X < Screen.Width / 2f);
        finger.FinishState(1);
        Assert.Equal(0, finger.CurentStep);
        finger.FinishState(0);
        Start(Make());
        host.Run(0.7f);
        Assert.True(Hand!.Tip.X > Screen.Width / 2f);
        AssertHandHidesBehindCurtain();
    }

    /// <summary>A hand that points at something removed, covered or outside of the screen would mislead the child.</summary>
    [Fact]
    public void The_hand_of_a_lesson_shows_only_what_can_be_touched_now()
    {
        var (hand, goal) = (new LessonHand(), (Pointing?)At(0));
        Start(hand);
        hand.Show(() => goal);
        host.Run(0.2f);
        Assert.NotNull(Hand);
        host.Press(new Vector2(300)).Run(0.1f);
        Assert.Null(Hand);
        host.Release(new(300)).Run(1);
        Assert.NotNull(Hand);
        AssertHandHidesBehindCurtain();
        AssertHandWaitsForAnswers(() => hand.Shown != null);
        goal = At(100);
        host.Run(0.1f);
        Assert.Null(Hand);
    }

    /// <summary>Two hands at once would point at two things. Of two answers, the child has asked for the later one.</summary>
    void AssertHandWaitsForAnswers(Func<bool> isShown)
    {
        FingerTutorial Answer() => new(HandGesture.Tap(Vector2.Zero)) { IsAnswer = true };
        var (first, second) = (Answer(), Answer());
        first.Play();
        host.Run(0.5f);
        second.Play();
        host.Run(0.5f);
        Assert.Equal((false, true, false), (first.IsPlaying, second.IsPlaying, isShown()));
        host.Run(2);
        Assert.Equal((false, true), (second.IsPlaying, isShown()));
    }

    void AssertHandHidesBehindCurtain()
    {
        var curtain = World.Scene!.Root.AddCanvas("Panel").Node.AddFilling("Curtain").Node;
        curtain.Add(new Image { Tint = Color.Black });
        host.Run(0.1f);
        Assert.Null(Hand);
        curtain.Destroy();
        host.Run(0.1f);
        Assert.NotNull(Hand);
    }
}
