/*
 * Plays the intro as one routine, Play, which runs three shots in turn: Arrive on the street,
 * RideUp in the lift, Greet on the roof. Each shot adds its own doll, sets the camera with Frame
 * and fades Cover away. The scene has to switch Tower.View off, because its Fit would set the
 * camera back to the whole picture; only its FitSky is still used here.
 */
namespace Game.MainMenu;

/// <summary>The story of the film, shot by shot. At its end, or when the player has seen enough, the game goes on.</summary>
sealed class IntroStory : Component
{
    const int Heroine = 0;

    /// <summary>The look of a guest on the street who resembles the film's doll.</summary>
    const int Double = 26;

    const float OnStreet = 0.3f, InLift = 0.135f, OnRoof = 0.14f, CutSeconds = 0.25f;

    public required TowerStreet Tower { get; init; }
    public required Node Title { get; init; }
    public required Image Cover { get; init; }
    public required Button Skip { get; init; }

    Camera Camera => Tower.View.Camera;

    protected override void OnCreate()
    {
        // Ends Play, so that its completion event and its own change of scene don't follow a skip.
        Skip.Clicked += StopRoutines;
        // the lift belongs to the film's doll
        foreach (var guest in Tower.Lift.Node.AllBelow<MenuVisitor>().ToArray()) guest.Node.Destroy();
        // First throws if no guest has this look, so the street must keep one.
        Tower.Street.AllBelow<MenuVisitor>().First(guest => guest.Guest.Look == Double).Node.Destroy();
    }

    protected override void OnEnable()
    {
        // Only the sky is refitted: after a resize the shot keeps its size until the next Frame or
        // Glide.
        Screen.Resized += Tower.View.FitSky;
        Tower.View.FitSky();
    }

    protected override void OnDisable() => Screen.Resized -= Tower.View.FitSky;

    protected override void OnStart()
    {
        CustomAnalyticsService.SendStartCutScene();
        Run(Play());
    }

    IEnumerator Play()
    {
        AudioController.PlayMusic("Salon Music 1 Loop");
        yield return Arrive();
        yield return Cut();
        yield return RideUp();
        yield return Greet();
        CustomAnalyticsService.SendCompleteCutScene();
        Run(StartUpRoad.From(Scenes.AddressablesLoader));
    }

    void Frame(float x, float y, float size) => (Camera.Node.Position, Camera.Size) = Fit(x, y, size);

    /// <summary>
    /// Starts both tweens and returns at once; the caller does the waiting. Equal time and easing
    /// keep place and size in step.
    /// </summary>
    void Glide(float x, float y, float size, float seconds)
    {
        var (place, fitted) = Fit(x, y, size);
        Camera.Node.MoveTo(place, seconds).With(Ease.InOutSine);
        Camera.SizeTo(fitted, seconds).With(Ease.InOutSine);
    }

    /// <summary>Fits a shot to the window: a narrow screen shows the same width as a wide one, and more above.</summary>
    static (Vector2 Place, float Size) Fit(float x, float y, float size)
    {
        // Sizes are half heights. For size 2.7 the picture is scaled by 0.5, to 9.6 x 5.4. If a
        // narrow window needs 3.6 instead, a centre at y = 3 rises to 3.9, and the lower edge
        // stays at 0.3.
        var fitted = Camera.SizeFor(MenuArt.Size * (size * 2 / MenuArt.Height));
        return (new(x, y + fitted - size), fitted);
    }

    Tween Cut() => Cover.FadeTo(1, CutSeconds);

    DollsSkinController AddHeroine(Node parent, Vector2 at, float size, int order, bool front = false)
    {
        var doll = parent.AddDoll(-1, at, front, size);
        doll.Wear(ReadyDolls.Look(Heroine));
        if (front) doll.Front(true);
        doll.Node.Add(new SortingGroup { SortingOrder = order });
        return doll;
    }

    /// <summary>The doll walks along the street, sees the tower light up, and marvels.</summary>
    IEnumerator Arrive()
    {
        var doll = AddHeroine(Tower.Street, new(-10.2f, 0.2f), OnStreet, 50);
        var skeleton = doll.Node.Require<Skeleton>();
        skeleton.AddShadow();
        Frame(-5.6f, 2.25f, 2.2f);
        Cover.FadeTo(0, 0.5f);
        skeleton.Play("walk_0");
        skeleton.Moment += Step;
        Glide(-4.4f, 3.1f, 2.9f, 4);
        yield return doll.Node.MoveBy(new(5.6f, 0), 3.9f).With(Ease.Linear);
        // Step ignores the moment's name, so it must be detached before another animation plays.
        skeleton.Moment -= Step;
        skeleton.Play("surprise");
        ExclamationPlayer.Play(ExclamationType.SO_BEAUTIFULL, 0);
        Glide(-2.1f, 4.2f, 4.2f, 1.5f);
        yield return Wait.Seconds(1.5f);
        doll.Node.Destroy();
    }

    static void Step(string moment) => AudioController.PlaySound("step-1", volume_override: 0.5f);

    /// <summary>The doll rides up in the lift, and on every floor somebody greets her.</summary>
    IEnumerator RideUp()
    {
        var lift = Tower.Lift;
        // The lift's own Ride loop and a trip under way would otherwise move it against this shot.
        lift.StopRoutines();
        lift.Node.KillTweens();
        lift.Node.Position = MenuArt.Place(MenuArt.LiftX, MenuArt.LiftStops[0]);
        var doll = AddHeroine(lift.Node, new(0.02f, -0.53f), InLift, 1);
        doll.Node.Require<Skeleton>().Play("wave");
        Frame(0.55f, 2.05f, 1.75f);
        Cover.FadeTo(0, CutSeconds);
        AudioController.PlaySound("elevator-ride", volume_override: 0.6f);
        const float seconds = 4.2f;
        var top = MenuArt.Place(MenuArt.LiftX, MenuArt.LiftStops[^1]);
        Camera.Node.MoveTo(new(0.55f, top.Y + 0.1f), seconds).With(Ease.InOutSine);
        lift.Node.MoveLocalTo(top, seconds).With(Ease.InOutSine);
        // Four stops share the 4.2 seconds, 1.05 each, so the loop ends together with the ride.
        for (var floor = 0; floor < MenuArt.LiftStops.Length; floor++)
        {
            GreetFrom(floor);
            yield return Wait.Seconds(seconds / MenuArt.LiftStops.Length);
        }
        AudioController.PlaySound("elevator-bell");
        yield return Cut();
        doll.Node.Destroy();
    }

    void GreetFrom(int floor)
    {
        var height = MenuArt.Place(0, MenuArt.LiftStops[floor]).Y;
        // Stops lie 1.66 apart, so bands of 0.8 to either side don't overlap. Stop 0 is at 1.9: a
        // guest at pixel height 946 (1.34) jumps, one at 778 (3.02) doesn't. Guests nested deeper
        // than the house, or farther right than 4, stay still.
        foreach (var guest in Tower.House.AllBelow<MenuVisitor>())
            if (guest.Node.Parent == Tower.House && MathF.Abs(guest.Node.Y - height) < 0.8f && guest.Node.X < 4) guest.Jump();
    }

    /// <summary>The doll waves to the player; the camera draws back until the whole tower and the sign are in view.</summary>
    IEnumerator Greet()
    {
        // Must equal the place of the guest in MenuArt.InHouse whom the doll replaces; the
        // comparison below allows no difference.
        var place = MenuArt.Place(1398, 291);
        foreach (var guest in Tower.House.AllBelow<MenuVisitor>().ToArray())
            if (guest.Node.Position == place) guest.Node.Destroy();
        var doll = AddHeroine(Tower.House, place, OnRoof, 5, front: true);
        doll.Node.Require<Skeleton>().Play("wave", loop: true);
        Frame(place.X, place.Y + 0.55f, 1.15f);
        Cover.FadeTo(0, CutSeconds);
        ExclamationPlayer.Play(ExclamationType.HELLO, 0);
        yield return Wait.Seconds(1.3f);
        // This is the whole picture. The title pops up after 1.5 seconds, while the camera is
        // still moving.
        Glide(0, MenuArt.Height / 2, MenuArt.Height / 2, 2);
        yield return Wait.Seconds(1.5f);
        AudioController.PlaySound("sfx_title");
        Title.ScaleTo(1, 0.6f).With(Ease.OutBack);
        yield return Wait.Seconds(0.5f);
        AudioController.PlaySound("sfx_flash_confetti");
        Title.AddConfetti();
        yield return Wait.Seconds(1.8f);
    }
}
