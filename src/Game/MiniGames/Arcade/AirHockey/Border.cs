/*
 * Lights the lamps of one rim half for a moment when something tagged "Ball" strikes it; they
 * start dark and return to dark.
 */
namespace Game.MiniGames.Arcade.AirHockey;

/// <summary>Half of the table's rim. Its lamps flash where the puck strikes it.</summary>
sealed class Border : Component, ICollisionEnter
{
    const float Flash = 0.1f, Fading = 0.3f;

    static readonly Color color = Color.Hex("#8DF6FF");

    Tween? flash;

    public required Line Lamps { get; init; }

    protected override void OnCreate() => SetLight(0);

    void SetLight(float share) => Lamps.Colors = [color.WithAlpha(0.9f * share)];

    void ICollisionEnter.OnCollisionEnter(Collider other)
    {
        if (other.Node.Tag != "Ball") return;
        // A new strike ends the running flash, so two tweens never set the lamps at once.
        flash?.Kill();
        flash = new Sequence().Append(Tween.To(() => 0, SetLight, 1, Flash)).Append(Tween.To(() => 1, SetLight, 0, Fading)).BoundTo(Node);
    }
}
