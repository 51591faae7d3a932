/*
 * Build joins the score, countdown, tilt dish and a small physics toy through press events. A
 * press anywhere turns the lever under the ball and sends a star to the score. Ground copies the
 * dish's tilt into the global gravity at each update, so the dish steers the ball's fall.
 */
namespace Yard.GameKit;

/// <summary>
/// Shared pieces of games of skill. A press anywhere scores and strikes a ball, the button and the space bar count down, the dish tilts.
/// </summary>
public sealed class ScoreYard : Scene
{
    protected override void Build()
    {
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#6C5BD6") });
        var canvas = Root.AddCanvas().Node;
        var score = ScoreDisplay.AddTo(canvas, "ui/win/star", new(0, -90), At.Top);
        var effects = canvas.Add<ScoreEffects>();
        var countdown = StartCountdown.AddTo(canvas, new());
        HoldButton.AddTo(canvas, "ui/symbols/play", new(-150, 150), At.BottomRight, "Start", Key.Space).Pressed += () =>
        {
            // A press during a countdown is ignored, so two never overlap.
            if (!countdown.IsRunning) countdown.Run(countdown.Play);
        };

        var dish = TiltDish.AddTo(canvas, new(170, 170), new() { Rest = new(0, -1) }, At.BottomLeft);
        Root.Add(new Ground(dish));

        var lever = Root.Add("Lever", new(-3, -2));
        lever.Add(new Line(default, new(3, 0)) { Width = 0.4f, Colors = [Color.Hex("#FF5299")] });
        // The offset of half the length makes the collider cover 0 to 3 like the line, so the
        // lever turns about its left end.
        lever.Add(new BoxCollider(3, 0.4f) { Offset = new(1.5f, 0) });
        var body = lever.Add(new Body { Kind = BodyKind.Kinematic });
        var ball = Root.Add("Ball", new(-1, 1));
        ball.Add(new CircleCollider(0.25f) { Bounce = 0.3f });
        ball.Add(new Body());
        ball.Add("Picture").Add(new Sprite("icons/volleyball", 1)).Node.Add<Glide>();

        Root.Add(new PressAnywhere()).Pressed += () =>
        {
            // Swings between 0 and 30. A lever caught on its way at 12 goes back to 0, at 8 on to
            // 30.
            body.TurnTo(lever.Rotation > 10 ? 0 : 30, 0.1f);
            var place = Camera.Main!.ToWorld(Pointer.Position);
            effects.Float("+5", place);
            // The points are added when the star arrives, not at the press.
            effects.Fly(place, score.Icon, arrived: () => score.Value += 5);
        };
    }

    sealed class Ground(TiltDish dish) : Component
    {
        /// <summary>
        /// At rest the tilt is (0, -1), which gives an ordinary downward pull of 9.8.
        /// </summary>
        protected override void OnUpdate() => Physics.Gravity = dish.Tilt * 9.8f;
    }
}
