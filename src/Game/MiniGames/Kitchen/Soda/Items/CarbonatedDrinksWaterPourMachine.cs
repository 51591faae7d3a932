using Game.Kit;
using Game.Kit.Touching;

namespace Game.MiniGames.Kitchen.Soda.Items;

/// <summary>The machine that gives water and bubbles. Its node stands at its foot.</summary>
sealed class CarbonatedDrinksWaterPourMachine : Component
{
    const float WaterMachineWorkTime = 1.5f, SoundFade = 0.25f;

    static readonly StageArt art = CarbonatedDrinksScene.Art;

    MachineTap water = null!, carbonate = null!;
    Node needle = null!;
    Sprite light = null!;

    public PointerEventsObserver WaterButtonEvents => water.ButtonEvents;
    public PointerEventsObserver CarbonateButtonsEvents => carbonate.ButtonEvents;

    /// <summary>Where a glass stands, from the machine's foot.</summary>
    public Vector2 GlassUnderWater => art.Points("water-machine", "glass")[0];
    public Vector2 GlassUnderGas => art.Points("water-machine", "glass")[1];

    protected override void OnCreate()
    {
        art.Put(Node, "water-machine", order: Depth.Machine);
        art.Put(Node, "water-machine-head", order: Depth.MachineHead);
        art.Put(Node, "work-light-off", art.Point("water-machine", "work_light"), Depth.MachineHead);
        light = art.Put(Node, "work-light-on", art.Point("water-machine", "work_light"), Depth.MachineHead);
        light.Tint = Color.Clear;
        needle = art.Put(Node, "needle", art.Point("water-machine", "needle"), Depth.MachineButtons).Node;
        needle.Rotation = 100;
        water = Node.Add("Water").Add(new MachineTap("water", "water-pour") { IsWet = true });
        carbonate = Node.Add("Carbonate").Add(new MachineTap("carbonate", "carbonate-add"));
    }

    public void EnableWaterButton() => water.EnableButton();

    public void EnableCarbonateButton() => carbonate.EnableButton();

    public Task AnimateWaterPour(Drink drink) => Pour(water, drink, "pour");

    public Task AnimateCarbonateAdd(Drink drink) => Pour(carbonate, drink, "bubbles", "fizz");

    async Task Pour(MachineTap tap, Drink drink, params string[] sounds)
    {
        await tap.ActivateButton();
        var heard = sounds.Append("machine-hum").Select(sound => Sounds.Effect(sound)).ToArray();
        tap.Open(drink);
        await AnimateWork();
        tap.Close();
        foreach (var sound in heard) sound?.Stop(SoundFade);
        await tap.DeactivateButton();
    }

    /// <summary>It trembles, the light shines and the needle swings.</summary>
    async Task AnimateWork()
    {
        light.FadeTo(1, 0.15f);
        needle.TurnBy(-170, WaterMachineWorkTime).With(Ease.OutBack);
        await Node.SwayAlong(WaterMachineWorkTime, share =>
        {
            var (sin, cos) = MathF.SinCos(share * WaterMachineWorkTime * 75);
            return new(new Vector2(0.018f * sin, 0.012f * cos) * MathF.Min(1, 8 * (1 - share)), 0, default);
        });
        light.FadeTo(0, 0.4f);
        needle.TurnBy(170, 0.8f).With(Ease.InOutSine);
    }
}
