using Game.MiniGames.Workshops.Cosmetics.Ingredients;
using Game.MiniGames.Workshops.Cosmetics.Made;
using static Game.MiniGames.Workshops.Cosmetics.CosmeticsCreationCoreIndents;

namespace Game.MiniGames.Workshops.Cosmetics;

/// <summary>The big bowl into which all ingredients go. Its node is at the middle of its opening.</summary>
sealed class BowlCosmetics : Component
{
    const float MixMultiplier = 0.28f, FullerByEach = 0.11f;
    const float PourTime = 1.6f, PourCallbackInvokeTime = 0.5f, FlightTime = 0.9f, ShadowTime = 0.3f;

    /// <summary>The scale of the bowl at the end, when it stands further back.</summary>
    const float EndSize = 0.66f;

    /// <summary>The radius of the glitter's pictures, with a little space, in units.</summary>
    const float GlitterRadius = 1.67f;

    /// <summary>The greatest distance of a stirring tool from the middle, as a share of the mixture.</summary>
    const float Reach = 0.72f;

    static readonly StageArt art = CosmeticsCreationScene.Art;
    static readonly Vector2 place = StageArt.At(950, 660);

    Sprite shadow = null!;
    Mixture mixture = null!;
    Particles stirred = null!, splash = null!, dust = null!, glitter = null!;
    Spout lip = null!;
    Collider stirZone = null!;
    MixingTool? tool;
    float lastAngle;

    /// <summary>The process of stirring, which takes about four seconds.</summary>
    public FillProcess MixModel { get; private set; } = null!;

    /// <summary>The place to which tools are brought.</summary>
    public DragZoneObject DragZone { get; private set; } = null!;

    /// <summary>The place over the bowl where jars are held.</summary>
    public DragZoneObject SprinkleTrigger { get; private set; } = null!;

    /// <summary>The place where the hint for stirring shows.</summary>
    public Node MixHint { get; private set; } = null!;

    /// <summary>The glitter on the mixture.</summary>
    public OverlaySpriteBlender SpriteBlender { get; private set; } = null!;

    /// <summary>The picture of the glitter that was added; null if none was.</summary>
    public string? GlitterTexture { get; private set; }

    public Color MixtureColor => mixture.Tint;

    public static BowlCosmetics AddTo(Node parent) => parent.Add("Bowl", place).Add<BowlCosmetics>();

    protected override void OnPlaced()
    {
        if (mixture != null) return;
        shadow = art.Put(Node, "bowl-shadow", order: CosmeticsDepth.Bowl);
        art.Put(Node, "bowl-back", order: CosmeticsDepth.Bowl);
        mixture = Node.Add("Mixture").Add(new Mixture { SortingOrder = CosmeticsDepth.Mixture, Tint = Color.Hex("#FFF3E6") });
        SpriteBlender = OverlaySpriteBlender.AddTo(Node, default, Vector2.One, CosmeticsDepth.Mixture + 1);
        art.Put(Node, "bowl-front", order: CosmeticsDepth.BowlFront);
        stirred = Waiting("Stirred", CosmeticsEffects.Stirred);
        splash = Waiting("Splash", CosmeticsEffects.Splash);
        dust = Waiting("Dust", CosmeticsEffects.Dust);
        lip = Node.Add("Lip", art.Point("bowl-front", "lip"))
            .Add(new Spout { Width = 0.42f, Sound = CosmeticsSounds.PourMixIntoBowl, Splashes = false });
        glitter = lip.Node.Add("Glitter")
            .Add(new Particles(CosmeticsEffects.PouredGlitter, CosmeticsDepth.Effects) { StartsByItself = false });
        DragZone = DragZoneObject.AddTo(Node, new(0, 0.5f), 1.25f, CosmeticsDepth.Effects, reach: 2.2f);
        SprinkleTrigger = DragZoneObject.AddTo(Node, new(0, 2.1f), 1.15f, CosmeticsDepth.Effects, reach: 1.8f);
        MixHint = Node.Add("StirHere", MixHintPosition - place);
        var stir = Node.Add("StirZone", new(0, 0.2f));
        stirZone = stir.Add(new BoxCollider(7.4f, 4.6f) { Enabled = false });
        MixModel = stir.Add(new MixUpProcessModel(stir.Add<DragEventObserver>(), MixMultiplier));
        MixModel.OnStartedMix += PlayMixingEffects;
        MixModel.OnEndedMix += StopMixingEffects;
        MixModel.OnFullyMixed += StopMixingEffects;
    }

    Particles Waiting(string name, ParticleEffect effect) =>
        Node.Add(name).Add(new Particles(effect, CosmeticsDepth.Mixture + 2) { StartsByItself = false });

    /// <summary>Adds an ingredient, which lies in the bowl as a spot of its colour and raises the level.</summary>
    public void Take(Color added)
    {
        (mixture.Added, mixture.Mixed) = (added, 0);
        Tween.To(() => mixture.Level, value => mixture.Level = value, Math.Min(1, mixture.Level + FullerByEach), 0.6f).BoundTo(Node);
        splash.Tint = Color.Lerp(added, Color.White, 0.2f);
        splash.Play();
    }

    /// <summary>Shows how far the last ingredient is mixed in, from 0 to 1.</summary>
    public void SetMixed(float share) => mixture.Mixed = share;

    public void SetMixtureColor(Color color) => mixture.Tint = color;

    /// <summary>Changes the mixture's colour by itself, and mixes in the last ingredient.</summary>
    public async Task SetMixtureColor(Color color, float duration)
    {
        var turn = Tween.Value(0, 1, duration, share =>
        {
            mixture.Mixed = share;
            mixture.Turned += 2.4f * Time.Delta;
        }).BoundTo(Node);
        await Task.WhenAll(turn.AsTask(), mixture.TintTo(color, duration).With(Ease.InSine).AsTask());
        mixture.Mixed = 1;
    }

    /// <summary>Returns the place of a tool in the mixture, in the world.</summary>
    /// <param name="share">The place across and in depth, each from -1 to 1.</param>
    public Vector2 InMixture(Vector2 share) => mixture.Node.PointToWorld(mixture.At(share));

    /// <summary>Puts a tool into the mixture, where it follows the finger.</summary>
    public void SetMixObject(MixingTool stirring)
    {
        MixModel.ResetPercent();
        (tool, stirZone.Enabled) = (stirring, true);
        mixture.Dipped = default(Vector2);
    }

    public void RemoveMixObject()
    {
        (tool, stirZone.Enabled, mixture.Dipped) = (null, false, null);
        StopMixingEffects();
    }

    public void SplashParticleAnimationPlay(Color color)
    {
        AudioLauncher.PlaySound(CosmeticsSounds.Splash);
        Take(color);
    }

    public void SetMixtureGlittered(string texture)
    {
        GlitterTexture = texture;
        SpriteBlender.SetOverlayTexture(texture);
        SpriteBlender.SetMaterialBlendImmediate(0);
    }

    /// <summary>Starts or stops the dust that rises where talc falls.</summary>
    public void Puff(bool play)
    {
        if (play) dust.Play();
        else dust.Stop();
    }

    void PlayMixingEffects()
    {
        CosmeticsSounds.Mixing.Play(true);
        stirred.Tint = Color.Lerp(mixture.Added, mixture.Tint, 0.5f).WithAlpha(1);
        stirred.Play();
    }

    void StopMixingEffects()
    {
        CosmeticsSounds.Mixing.Play(false);
        stirred.Stop();
    }

    protected override void OnUpdate()
    {
        if (tool != null && Pointer.IsDown && !Pointer.IsOnInterface) FollowFinger(tool);
        LayGlitter();
    }

    /// <summary>Turns and lowers the glitter with the mixture on which it lies.</summary>
    void LayGlitter()
    {
        var middle = mixture.At(default);
        (SpriteBlender.Node.Position, SpriteBlender.Node.Scale) = (middle, (mixture.At(Vector2.One) - middle) / GlitterRadius);
        SpriteBlender.Turn = -mixture.Turned * (180 / MathF.PI);
    }

    /// <summary>Moves the tool to the finger, within the bowl, and the mixture with it.</summary>
    void FollowFinger(MixingTool stirring)
    {
        var finger = mixture.Node.FromWorld(Camera.Main!.ToWorld(Pointer.Position) + stirring.FromFinger) - mixture.At(default);
        var share = finger / (mixture.At(Vector2.One) - mixture.At(default));
        if (share.Length() > Reach) share *= Reach / share.Length();
        var now = Vector2.Lerp(mixture.Dipped ?? default, share, 1 - MathF.Exp(-14 * Time.Delta));
        var angle = MathF.Atan2(-now.Y, now.X);
        if (now.Length() > 0.1f) mixture.Turned += 0.55f * MathF.IEEERemainder(angle - lastAngle, MathF.Tau);
        (lastAngle, mixture.Dipped) = (angle, now);
        stirring.StandAt(InMixture(now));
    }

    /// <summary>Moves the bowl to the side, to make room for the thing that is filled.</summary>
    public Task MoveToFinalPoint(float time) => Task.WhenAll(Node.MoveTo(BowlEndPosition, time).With(Ease.InOutSine).AsTask(),
        Node.ScaleTo(EndSize, time).With(Ease.InOutSine).AsTask());

    /// <summary>Moves the bowl over the thing, pours, and puts it upright again.</summary>
    /// <param name="begin">Called when the stream has arrived.</param>
    public async Task AnimateInteraction(CosmeticStuff into, Action begin)
    {
        const float tilt = -58;
        var way = (lip.Node.Position * EndSize).Turned(tilt);
        shadow.FadeTo(0, ShadowTime);
        await Task.WhenAll(Node.MoveTo(into.PourFrom - way, FlightTime).With(Ease.InOutSine).AsTask(),
            Node.TurnTo(tilt, FlightTime).With(Ease.InOutSine).AsTask());
        await PourAnimation(into, begin);
        await Node.TurnTo(0, FlightTime).With(Ease.InOutSine);
    }

    async Task PourAnimation(CosmeticStuff into, Action begin)
    {
        lip.Color = MixtureColor;
        lip.Open(into.Node, into.StreamOrder, () => into.PourTo.Y);
        glitter.Node.WorldRotation = 0; // falls straight down, however the bowl is tipped
        if (GlitterTexture != null) glitter.Play();
        Tween.To(() => mixture.Level, value => mixture.Level = value, 0.1f, PourTime).BoundTo(Node);
        await Delay.Seconds(PourCallbackInvokeTime);
        begin();
        await Delay.Seconds(PourTime - PourCallbackInvokeTime);
        lip.Close();
        glitter.Stop();
    }

    /// <summary>Lets the bowl leave, so that the edge of the view doesn't cut it while the finished thing is seen from near.</summary>
    public async Task AnimateInteractionStop(float time)
    {
        await Node.MoveTo(BowlEndPosition - new Vector2(7, 0), time).With(Ease.InOutSine);
        Node.Active = false;
    }

    protected override void OnDisable() => StopMixingEffects();
}
