using Game.Reception.Activities;

namespace Game.Reception.Workshops.Perfume;

/// <summary>Fills an empty flask that is put into it with the perfume of its bulb, and keeps it until a doll takes it.</summary>
public sealed class PerfumeExtractor : ActivityTaker
{
    const float ValveSeconds = 1;

    PerfumeColorData color;
    PerfumeReceptionFlask? currentPlacedFlask;
    Routine? filling;

    /// <summary>The node under which the flask stands, and the flask's sorting order there.</summary>
    public required Node ParentForFlasks { get; init; }
    public required int FlaskOrder { get; init; }

    public required Node Valve { get; init; }

    /// <summary>The outline that invites a flask while the extractor is free.</summary>
    public required Node StrokedOutline { get; init; }

    public required Particles Drops { get; init; }

    public override bool IsCanBeStanded(Activity target) =>
        currentPlacedFlask == null && target is PerfumeReceptionFlask { IsFilledAlready: false };

    public override void SetActivity(Activity target) => PlaceFlask((PerfumeReceptionFlask)target);

    public void PlaceFlask(PerfumeReceptionFlask flask)
    {
        currentPlacedFlask = flask;
        flask.Extractor = this;
        StrokedOutline.Active = false;
        flask.IsTakable = false;
        filling = Run(Fill(flask));
    }

    IEnumerator Fill(PerfumeReceptionFlask flask)
    {
        yield return flask.MoveHome(ParentForFlasks, Vector2.Zero, FlaskOrder);
        AudioLauncher.PlaySound(Floor4SoundData.Sounds.PerfumeBottlePlaceSound);
        flask.Node.PunchScale(new Vector2(0.12f, -0.12f), 0.4f);
        AudioLauncher.PlaySound(Floor4SoundData.Sounds.ValveRotateSound);
        Drops.Effect = Drops.Effect with { Colors = [color.LiquidDownColor] };
        Drops.Play();
        flask.FillWithLiquid(color);
        yield return Valve.TurnBy(360, ValveSeconds).With(Ease.InOutSine);
        flask.IsTakable = true;
        filling = null;
    }

    /// <summary>Called when the bulb holds another perfume. A flask that stands here gets the new colour too.</summary>
    public void SetColorData(PerfumeColorData data)
    {
        color = data;
        currentPlacedFlask?.FillWithLiquid(data);
    }

    /// <summary>Called when a doll has taken the flask, so that there is room for the next one.</summary>
    public void RemoveFlask()
    {
        filling?.Stop();
        filling = null;
        currentPlacedFlask = null;
        StrokedOutline.Active = true;
    }
}
