using Game.Kit.Motion;
using Game.Kit.Scores;

namespace Game.MiniGames.Arcade.Pachinko;

/// <summary>A spark flies from the bowl to the next star, which lights up.</summary>
sealed class HitCounter(Node hitPlace, Vector2[] places, ScoreEffects effects) : Component
{
    const float FlyTime = 0.5f;

    readonly List<Sprite> ligths = [];
    int count;

    protected override void OnCreate()
    {
        foreach (var place in places)
        {
            var star = PachinkoScene.Art.Put(Node, "star", place, 30);
            star.Enabled = false;
            ligths.Add(star);
        }
    }

    public void Activate()
    {
        if (count == ligths.Count) return;
        var star = ligths[count++];
        effects.Fly(hitPlace.WorldPosition, star.Node, FlyTime, () =>
        {
            star.Enabled = true;
            star.Node.DoJelly();
            Particles.Show(Effects.Stars, star.Node.WorldPosition);
        });
    }
}
