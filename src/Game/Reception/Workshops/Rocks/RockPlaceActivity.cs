using Game.Reception.Activities;

namespace Game.Reception.Workshops.Rocks;

/// <param name="Hint">The mark at the stone's place in the turtle.</param>
public sealed record RockPlaceData(RockToPlace Rock, Node Hint);

/// <summary>The place in the sand where loose stones become a turtle, one after the other.</summary>
public sealed class RockPlaceActivity : ActivityTaker
{
    static readonly ParticleEffect sand = new("floor4/sand-puff")
    {
        Burst = 1, Life = 0.5f, SizeOverLife = [0.6f, 1.2f],
        AlphaOverLife = [1, 0]
    };

    int placed;

    public required IReadOnlyList<RockPlaceData> Stones { get; init; }

    /// <summary>The sorting order of the first stone; later ones lie on it.</summary>
    public required int SortingOrder { get; init; }

    protected override void OnStart()
    {
        foreach (var (rock, hint) in Stones) hint.Active = rock.IsTakable = false;
        SetNextRock();
    }

    void SetNextRock()
    {
        if (placed == Stones.Count)
        {
            Particles.Show(Effects.Stars, Node.WorldPosition, order: Halls.FloorDepth.Cloud);
            AudioController.PlaySound("star");
            return;
        }
        Stones[placed].Hint.Active = true;
        Stones[placed].Rock.StartHighlight();
    }

    public override bool IsCanBeStanded(Activity target) => placed < Stones.Count && target == Stones[placed].Rock;

    public override void SetActivity(Activity target)
    {
        var (rock, hint) = Stones[placed];
        rock.StopHighlight();
        rock.MoveHome(hint.Parent!, hint.Position, SortingOrder + placed).OnDone(() =>
        {
            AudioLauncher.PlaySound(Floor4SoundData.Sounds.RockPlaceSound);
            Particles.Show(sand, rock.Node.WorldPosition, order: SortingOrder + Stones.Count);
        });
        rock.Node.PunchScale(new Vector2(0.12f, -0.12f), 0.5f);
        hint.Active = false;
        placed++;
        SetNextRock();
    }
}
