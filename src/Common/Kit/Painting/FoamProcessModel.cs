namespace Common.Kit.Painting;

/// <summary>A process that fills as foam grows under the soap, or as foam is wiped and washed away.</summary>
/// <param name="radius">The radius of the tool, in units.</param>
/// <param name="enough">The share at which the rest of the foam appears or vanishes by itself.</param>
public sealed class FoamProcessModel(FoamController foam, Sponge tool, bool grows, float radius, string sound, float enough = 1)
    : FillProcess(1)
{
    bool isRubbing;
    Vector2 before;

    /// <summary>Shows a way over the places that are still to be done.</summary>
    public override void StartHint(DefaultHintService hints, Node? at) => hints.StartPathHint(() =>
    {
        var places = foam.AllBubbles.Where(bubble => bubble.IsBubbleActive != grows).Select(bubble => bubble.Node.WorldPosition).ToArray();
        return [.. places.Where((_, i) => i % Math.Max(1, places.Length / 6) == 0)];
    }, 2);

    protected override void Listen(bool listen)
    {
        if (listen) foam.Changed += Count;
        else foam.Changed -= Count;
        if (!listen) Rest();
    }

    protected override void OnUpdate()
    {
        if (!tool.IsHeld) Rest();
        else Rub();
    }

    void Rub()
    {
        var now = tool.Node.WorldPosition;
        if (!isRubbing) Begin();
        if (!isRubbing) before = now;
        isRubbing = true;
        if (grows) foam.Soap(before, now, radius);
        else foam.Wipe(before, now, radius);
        before = now;
    }

    void Count()
    {
        var active = (float)foam.ActiveCount / foam.GetAllBubblesCount;
        var share = (grows ? active : 1 - active) / enough;
        if (share <= Percent) return;
        AudioController.PlayUnlessPlaying(sound);
        var isEnough = share >= 1 && Percent < 1;
        GoOn(MathF.Min(1, share) - Percent);
        if (!isEnough || active == (grows ? 1 : 0)) return;
        if (grows) foam.Fill();
        else foam.Vanish();
    }

    void Rest()
    {
        if (!isRubbing) return;
        isRubbing = false;
        AudioController.StopSound(sound, StreamGroup.FX);
        LetGo();
    }
}
