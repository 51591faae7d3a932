namespace Game.Kit.Kitchen;

/// <summary>A round clock whose sectors light up one after the other until the time is over: on freezers and microwaves.</summary>
public sealed class SectorTimer : Component
{
    const int Sectors = 8;

    readonly Sprite[] sectors = new Sprite[Sectors];
    float step, left;

    /// <summary>Called one step after the last sector has lit up.</summary>
    public event Action? OnCompleteTimer;

    /// <summary>The colour of a lit sector.</summary>
    public Color Color { get; init; } = Color.Hex("#FFD56B");

    public int Lit => sectors.Count(sector => sector.Node.Active);

    public static SectorTimer AddTo(Node parent, Vector2 at, int order)
    {
        var node = parent.Add("Clock", at);
        node.Add(new SortingGroup { SortingOrder = order });
        return node.Add<SectorTimer>();
    }

    protected override void OnPlaced()
    {
        if (Node.Find("clock") != null) return;
        var art = KitchenEffects.Art;
        art.Put(Node, "clock");
        for (var i = 0; i < Sectors; i++)
        {
            sectors[i] = art.Put(Node, "clock-sector", order: 1);
            sectors[i].Node.Rotation = -360f / Sectors * i;
            sectors[i].Tint = Color;
        }
        art.Put(Node, "clock-middle", order: 2);
        HideAllVisualTimeSectors();
    }

    /// <summary>Starts the clock. The time is divided evenly among all sectors; sectors that are lit already are skipped.</summary>
    public void SetTimer(float seconds) => step = left = seconds / Sectors;

    public void HideAllVisualTimeSectors()
    {
        foreach (var sector in sectors) sector.Node.Active = false;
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
        if (Array.Find(sectors, sector => !sector.Node.Active) is not { } next)
        {
            step = 0;
            OnCompleteTimer?.Invoke();
            return;
        }
        next.Node.Active = true;
        next.Node.PunchScale(0.25f, 0.3f, vibrato: 3);
        AudioController.PlaySound("kitchen-clock");
    }
}
