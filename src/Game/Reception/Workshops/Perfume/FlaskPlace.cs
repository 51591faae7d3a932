using Game.Reception.Activities;

namespace Game.Reception.Workshops.Perfume;

/// <summary>A hollow in the table for one empty flask.</summary>
public sealed class FlaskPlace : ActivityTaker
{
    public PerfumeReceptionFlask? Flask { get; set; }

    /// <summary>The sorting order of a flask that stands here.</summary>
    public required int SortingOrder { get; init; }

    public override bool IsCanBeStanded(Activity target) =>
        target is PerfumeReceptionFlask { IsFilledAlready: false } flask && (Flask == null || Flask == flask);

    public override void SetActivity(Activity target)
    {
        var flask = (PerfumeReceptionFlask)target;
        flask.Place.Flask = null;
        (flask.Place, Flask) = (this, flask);
        flask.MoveHome(Node, Vector2.Zero, SortingOrder)
            .OnDone(() => AudioLauncher.PlaySound(Floor4SoundData.Sounds.PerfumeBottlePlaceSound));
    }
}
