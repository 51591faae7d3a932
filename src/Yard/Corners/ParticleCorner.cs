namespace Yard.Corners;

/// <summary>Sparkles, bubbles, and confetti where the pointer taps. All others are in the scene "Effects".</summary>
static class ParticleCorner
{
    public static void Build(Node root, Vector2 at)
    {
        var corner = root.Add("Particles", at);
        corner.Add("Sparkles").Add(new Particles(Effects.Sparkles));
        corner.Add("Bubbles", new(3, -1)).Add(new Particles(Effects.Bubbles));
        corner.Add(new ConfettiAtTaps());
    }

    sealed class ConfettiAtTaps : Component
    {
        protected override void OnUpdate()
        {
            if (Pointer.WentDown && Camera.Main is { } camera) Particles.Show(Effects.Confetti, camera.ToWorld(Pointer.Position));
        }
    }
}
