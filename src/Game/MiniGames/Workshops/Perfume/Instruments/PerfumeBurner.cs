namespace Game.MiniGames.Workshops.Perfume.Instruments;

/// <summary>A brass tripod over a spirit lamp. The flask stands between its back and its front rim.</summary>
sealed class PerfumeBurner : Component
{
    Node flame = null!;

    public DragZoneObject FlaskDragZone { get; private set; } = null!;

    /// <summary>The lamp, which lights when it is tapped.</summary>
    public PointerEventsObserver Lamp { get; private set; } = null!;

    public static PerfumeBurner AddTo(Node bench)
    {
        var art = PerfumesCreationScene.Art;
        var node = bench.Add("Burner", PerfumeInstrumentsPositions.BurnerHidePosition);
        art.Put(node, "burner-shadow", order: PerfumeDepth.BurnerBack - 1);
        art.Put(node, "burner-back", order: PerfumeDepth.BurnerBack);
        art.Put(node, "burner-front", order: PerfumeDepth.BurnerFront);
        var burner = node.Add<PerfumeBurner>();
        burner.flame = art.Put(node, "flame", art.Point("burner-back", "wick"), PerfumeDepth.Flame).Node;
        burner.flame.Scale = Vector2.Zero;
        burner.FlaskDragZone = DragZoneObject.AddTo(node, new(0, 2.6f), 1.1f, PerfumeDepth.BurnerFront + 1);
        var lamp = node.Add("Lamp", art.Point("burner-back", "lamp"));
        lamp.Add(new BoxCollider(4, 3) { Offset = new(0, 0.6f) });
        burner.Lamp = lamp.Add<PointerEventsObserver>();
        node.Active = false;
        return burner;
    }

    /// <summary>Slides the burner onto the bench. It later vanishes where it stands, because the beaker is in its way.</summary>
    public async Task Show(bool show)
    {
        if (show) AudioLauncher.PlaySound(PerfumeSounds.InstrumentAppear);
        Node.Active = true;
        await (show ? Node.MoveTo(PerfumeInstrumentsPositions.BurnerShowPosition, Instrument.MoveTime).With(Ease.OutSine)
            : Node.ScaleTo(0, Instrument.MoveTime / 2).With(Ease.InBack));
        Node.Active = show;
    }

    public void PlayFire()
    {
        AudioLauncher.PlaySound(PerfumeSounds.Fire);
        Particles.Show(Effects.Stars, flame.WorldPosition);
        flame.ScaleTo(1.05f, 0.4f).With(Ease.OutBack).OnDone(() => flame.ScaleTo(new Vector2(0.94f, 1.2f), 0.16f).BackAndForth());
    }

    public void StopFire()
    {
        flame.KillTweens();
        flame.ScaleTo(0, 0.3f).With(Ease.InBack);
    }
}
