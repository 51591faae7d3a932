/*
 * Takes the flask from filling to distilling. AnimateWaterPour fills it, and ShowSpoon opens the
 * stirring area, whose SpoonMixModel switches sound, particles and pieces through Stir. Mix only
 * colours and ripples the water for the progress it is given. After HideSpoon,
 * AnimateEssenceExtract boils the content and fills the beaker. Stirring and boiling share the
 * boil field and the swirl of Pieces, so the one must have ended before the other begins.
 */
namespace Game.MiniGames.Workshops.Perfume.Instruments;

/// <summary>The round flask. Mash and water are stirred and boiled in it, and their essence runs through a tube into the beaker.</summary>
sealed class PerfumeFlask : Instrument
{
    const float WaterDelay = 0.75f, WaterTime = 2, Full = 0.44f, Boiled = 0.4f, MixShare = 0.33f;

    static readonly Color hot = Color.Hex("#FFD27A"), boiling = Color.Hex("#F59BD0");

    Node spoon = null!, cap = null!, tube = null!;
    Line essence = null!;
    Vector2[] tubeWay = null!;
    LiquidDrop drop = null!;
    Particles stirred = null!, bubbles = null!;
    /// <summary>
    /// The sound that is running now, be it stirring or boiling; null when there is none.
    /// </summary>
    PlayingSound? boil;

    public FlaskPiecesAnimator Pieces { get; private set; } = null!;
    public DragZoneObject BowlDragZone { get; private set; } = null!;
    public DragZoneObject GlassDragZone { get; private set; } = null!;
    public FillProcess SpoonMixModel { get; private set; } = null!;
    public Liquid Water { get; private set; } = null!;

    public static PerfumeFlask AddTo(Node bench) => Put<PerfumeFlask>(bench, "Flask", new(3, 4.4f));

    protected override void Build()
    {
        Art.Put(Node, "flask-back", order: PerfumeDepth.Back);
        Water = Liquid.AddTo(Node, Art, "flask-back", PerfumeDepth.Liquid);
        Pieces = Node.Add(new FlaskPiecesAnimator());
        bubbles = AddParticles("Bubbles", new(0, 0.7f), PerfumeEffects.Boil, PerfumeDepth.Inside + 1);
        // Shows the bubbles only where the mask of the water allows it, which is why Water is made
        // first.
        bubbles.Mask = Water.Below;
        stirred = AddParticles("Stirred", new(0, 2), KitchenEffects.Stirred with { Area = new(1.8f, 0.1f) }, PerfumeDepth.Inside + 1);
        spoon = Art.Put(Node, "spoon", new(0, 4.2f), PerfumeDepth.Tool).Node;
        Art.Put(Node, "flask-front", order: PerfumeDepth.Front).Node.Add(new LargeThing());
        BuildTube();
        // Has to follow BuildTube, which sets cap and tube. Essence line and drop are children of
        // the tube, and so are hidden with it.
        foreach (var hidden in (Node[])[spoon, cap, tube]) hidden.Scale = Vector2.Zero;
        BowlDragZone = DragZoneObject.AddTo(Node, new(0, 4.6f), 0.9f, PerfumeDepth.Ornament + 5);
        GlassDragZone = DragZoneObject.AddTo(Node, new(0, 4.6f), 0.9f, PerfumeDepth.Ornament + 5);

        var touch = Node.Add("Stir");
        touch.Add(new BoxCollider(7, 7) { Offset = new(0, 3) });
        SpoonMixModel = touch.Add(new MixUpProcessModel(touch.Add<DragEventObserver>(), MixShare));
        touch.Add(new MixRotateAnimator(SpoonMixModel, spoon, new(new(0.08f, 4.2f), 11), new(new(-0.08f, 4.2f), -11)));
        // The area takes no stirring until ShowSpoon activates it.
        touch.Active = false;
        SpoonMixModel.OnStartedMix += () => Stir(true);
        SpoonMixModel.OnEndedMix += () => Stir(false);
    }

    Particles AddParticles(string name, Vector2 at, ParticleEffect effect, int order) =>
        Node.Add(name, at).Add(new Particles(effect, order) { StartsByItself = false });

    void BuildTube()
    {
        cap = Art.Put(Node, "flask-cap", Art.Point("flask-back", "mouth"), PerfumeDepth.Ornament).Node;
        var joint = new Vector2(0, 5.16f);
        tube = Art.Put(Node, "flask-tube", joint, PerfumeDepth.Ornament + 1).Node;
        // The points are in the tube's own space, and the line sits at the tube's origin, so they
        // can be used without conversion. The last one is where the drop hangs.
        tubeWay = Art.Points("flask-tube", "way");
        essence = tube.Add("Essence")
            .Add(new Line { SortingOrder = PerfumeDepth.Ornament + 2, Colors = [PerfumeEffects.Essence], Width = 0.13f });
        Art.Put(tube, "flask-tube-shine", order: PerfumeDepth.Ornament + 3);
        var end = tube.Add("Drop", tubeWay[^1]);
        end.Add(new Sprite(Art["essence"], PerfumeDepth.Ornament) { Pivot = ArtPoints.One(Art["essence"], "top") });
        drop = end.Add(new LiquidDrop { AppearTime = 0.7f, MoveTime = 0.45f });
        end.Add("Shine", new(0, -0.4f)).Add(new Sprite(Art["shine"], PerfumeDepth.Ornament - 1))
            .Node.TurnBy(-360, 9).With(Ease.Linear).Loop();
    }

    public async Task AnimateWaterPour()
    {
        await Delay.Seconds(WaterDelay);
        // With the delay, the task ends after 2.75 seconds.
        await Water.RiseTo(Full, WaterTime);
    }

    public Task ShowSpoon()
    {
        SpoonMixModel.Node.Active = true;
        return spoon.ScaleTo(1, MoveTime).With(Ease.OutBounce).AsTask();
    }

    public async Task HideSpoon()
    {
        Stir(false); // the finger may still be moving, and would go on stirring
        // Ends a tween that still works on the spoon, such as the bounce of ShowSpoon, so that it
        // can't fight the shrinking.
        spoon.KillTweens();
        await spoon.ScaleTo(0, MoveTime).With(Ease.InBack);
        SpoonMixModel.Node.Active = false;
    }

    /// <param name="progress">How far the content is mixed, from 0 to 1. The water takes on the colour of the petals.</param>
    public void Mix(float progress)
    {
        // The target is the commonest tint among the pieces held, so the mash has to be in the
        // flask before mixing starts.
        Water.Tint = Color.Lerp(Liquid.Water, Pieces.Colour, progress);
        // The first value swings between 0.1 and 0.9, about eight times while the progress goes
        // from 0 to 1.
        Water.Ripple(0.5f + 0.4f * MathF.Sin(progress * 50), 0.2f);
    }

    void Stir(bool stirs)
    {
        // Starts nothing while a sound is held, so repeated starts don't pile up loops.
        if (stirs) boil ??= AudioLauncher.PlaySound(new("stir", IsLooped: true));
        else StopSound();
        Swirl(stirs, stirred);
    }

    void Swirl(bool swirls, Particles particles)
    {
        if (swirls) particles.Play();
        else particles.Stop();
        if (swirls) Pieces.StartPiecesMoving();
        else Pieces.StopPiecesMoving();
    }

    /// <summary>Adds cap and tube, and boils the flask. One drop of essence falls into the beaker, which then fills.</summary>
    public async Task AnimateEssenceExtract(PerfumeBeaker beaker)
    {
        await cap.ScaleTo(1, MoveTime).With(Ease.OutBack);
        await tube.ScaleTo(1, MoveTime).With(Ease.OutBack);
        AnimateBoiling(true);
        AudioLauncher.PlaySound(PerfumeSounds.ExtractEssence);
        // Not awaited: the level sinks from 0.44 to 0.4 over 2.4 seconds while the essence runs
        // and drips.
        Water.RiseTo(Boiled, 3 * MoveTime);
        await Tween.Value(0, 1, MoveTime, RunThroughTube).BoundTo(tube);
        // The surface is read only now, so the beaker must already stand in its place.
        await drop.AppearAndMoveDown(beaker.Essence.Surface.Y);
        beaker.Essence.Splash(beaker.Node.WorldPosition.X, 0.6f);
        await beaker.AnimateWaterUp(MoveTime);
        AnimateBoiling(false);
        // Running the share backwards draws the line back from the drop's end before the tube
        // shrinks.
        await Tween.Value(1, 0, MoveTime / 2, RunThroughTube).BoundTo(tube);
        await tube.ScaleTo(0, MoveTime).With(Ease.InBack);
        await cap.ScaleTo(0, MoveTime).With(Ease.InBack);
    }

    void RunThroughTube(float share)
    {
        // With five points and a share of 0.6, last is 2.4: the first three points are taken, and
        // a fourth is added 0.4 of the way to the next. At a share of 1 all five are taken and
        // nothing is added, as there is no next point.
        var last = share * (tubeWay.Length - 1);
        var whole = (int)last;
        var way = tubeWay.Take(whole + 1).ToList();
        if (whole + 1 < tubeWay.Length) way.Add(Vector2.Lerp(tubeWay[whole], tubeWay[whole + 1], last - whole));
        essence.SetPoints(share > 0 ? way : []);
    }

    void AnimateBoiling(bool isBoiling)
    {
        Swirl(isBoiling, bubbles);
        if (isBoiling)
        {
            // Replaces whatever is held, so a stirring loop has to be stopped before; HideSpoon
            // does that.
            boil = AudioLauncher.PlaySound(PerfumeSounds.BoilingFlask);
            // The second tint starts when the first is done, so the two don't compete for the
            // colour.
            Water.TintTo(hot, MoveTime).OnDone(() => Water.TintTo(boiling, MoveTime));
            // Each run covers one full sine wave and ends at offset 0, where the next begins, so
            // the shaking has no jumps.
            Node.SwayAlong(0.3f, share => new(new(0.02f * MathF.Sin(share * MathF.Tau), 0), 0, default)).Loop(10);
        }
        else StopSound();
    }

    void StopSound()
    {
        boil?.Stop(0.25f);
        boil = null;
    }

    /// <summary>
    /// The stirring sound is looped and wouldn't end by itself if the flask were disabled in the
    /// middle of stirring.
    /// </summary>
    protected override void OnDisable() => StopSound();
}
