namespace Common.Kit.Kitchen;

/// <summary>
/// A display whose sectors light up one after the other until the time is over: on freezers and microwaves. Each sector is a node that is
/// only active while it is lit.
/// </summary>
public sealed class SectorTimer(IReadOnlyList<Node> sectors) : Component
{
    float step, left;

    /// <summary>Called one step after the last sector has lit up.</summary>
    public event Action? OnCompleteTimer;

    public int Lit => sectors.Count(sector => sector.Active);

    /// <summary>Adds a round clock with eight golden sectors.</summary>
    public static SectorTimer AddTo(Node parent, Vector2 at, int order)
    {
        const int sectors = 8;
        var (art, golden) = (KitchenEffects.Art, Color.Hex("#FFD56B"));
        var node = parent.Add("Clock", at);
        node.Add(new SortingGroup { SortingOrder = order });
        art.Put(node, "clock");
        var all = Enumerable.Range(0, sectors).Select(i =>
        {
            var sector = art.Put(node, "clock-sector", order: 1);
            (sector.Node.Rotation, sector.Tint) = (-360f / sectors * i, golden);
            return sector.Node;
        }).ToArray();
        art.Put(node, "clock-middle", order: 2);
        return node.Add(new SectorTimer(all));
    }

    protected override void OnCreate() => HideAllVisualTimeSectors();

    /// <summary>Starts the timer. The time is divided evenly among all sectors; sectors that are lit already are skipped.</summary>
    public void SetTimer(float seconds) => step = left = seconds / sectors.Count;

    public void HideAllVisualTimeSectors()
    {
        foreach (var sector in sectors) sector.Active = false;
    }

    protected override void OnUpdate()
    {
        if (step <= 0) return;
        left -= Time.Delta;
        while (left <= 0 && step > 0) LightNext();
    }

    void LightNext()
    {
        left += step;
        if (sectors.FirstOrDefault(sector => !sector.Active) is not { } next)
        {
            step = 0;
            OnCompleteTimer?.Invoke();
            return;
        }
        next.Active = true;
        next.PunchScale(0.25f, 0.3f, vibrato: 3);
        AudioController.PlaySound("kitchen-clock");
    }
}
