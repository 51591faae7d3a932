using Game.Reception.Activities.Items;

namespace Game.Reception.Workshops.Rocks;

/// <summary>A loose stone. It glows when its turn has come, and can be taken only then.</summary>
public sealed class RockToPlace : ItemActivity
{
    Tween? tween;

    public RockToPlace() => (ActivityType, PickUpSound) = (ActivityType.EMPTY, Floor4SoundData.Sounds.RockTakeSound.Name);

    public required Sprite Highlight { get; init; }

    protected override void OnCreate() => Highlight.Tint = Color.Clear;

    public void StartHighlight()
    {
        IsTakable = true;
        tween = Highlight.FadeTo(1, 1).BackAndForth();
    }

    public void StopHighlight()
    {
        IsTakable = false;
        tween?.Kill();
        Highlight.Tint = Color.Clear;
    }
}
