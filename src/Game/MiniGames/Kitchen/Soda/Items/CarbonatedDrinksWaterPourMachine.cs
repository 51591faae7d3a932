/*
 * Builds the drinks machine and runs its two functions, water and gas, through one shared sequence
 * in Pour. A caller enables a button, listens to its events and then awaits the matching Animate
 * method. The machine moves only its own parts and opens the stream; the level and the bubbles in
 * the glass are animated by the glass, which has to be started alongside.
 */
namespace Game.MiniGames.Kitchen.Soda.Items;

/// <summary>The machine that gives water and bubbles. Its node stands at its foot.</summary>
sealed class CarbonatedDrinksWaterPourMachine : Component
{
    /// <summary>
    /// Tied to the glass's pouring time, so the machine works exactly as long as the water rises.
    /// </summary>
    const float WaterMachineWorkTime = CarbonatedDrinksGlass.WaterPourTime, SoundFade = 0.25f;
    /// <summary>
    /// In degrees: the needle swings from 100 to -70 and later back to 100.
    /// </summary>
    const float NeedleRest = 100, NeedleSwing = -170;

    static readonly StageArt art = CarbonatedDrinksScene.Art;

    MachineButton waterButton = null!, carbonateButton = null!;
    MachineNozzle waterNozzle = null!, carbonateNozzle = null!;
    Node needle = null!;
    Sprite light = null!;

    public PointerEventsObserver WaterButtonEvents => waterButton.Events;
    public PointerEventsObserver CarbonateButtonsEvents => carbonateButton.Events;

    /// <summary>The place of a glass under the water nozzle, from the machine's foot.</summary>
    public Vector2 GlassUnderWater => art.Points("water-machine", "glass")[0];
    /// <summary>
    /// The second of the picture's glass points; the first lies under the water nozzle.
    /// </summary>
    public Vector2 GlassUnderGas => art.Points("water-machine", "glass")[1];

    protected override void OnCreate()
    {
        art.Put(Node, "water-machine", order: SodaDepth.Machine);
        waterNozzle = Node.Add("WaterNozzle").Add(new MachineNozzle("water", new() { Width = 0.24f }));
        carbonateNozzle = Node.Add("CarbonateNozzle").Add(new MachineNozzle("carbonate", new()
        {
            Width = 0.5f, Color = Color.White.WithAlpha(0.5f), Sound = "",
        }));
        art.Put(Node, "water-machine-head", order: SodaDepth.MachineHead);
        art.Put(Node, "work-light-off", art.Point("water-machine", "work_light"), SodaDepth.MachineHead);
        // Lies over the unlit lamp at the same point, so fading its tint is enough to switch the
        // light on and off.
        light = art.Put(Node, "work-light-on", art.Point("water-machine", "work_light"), SodaDepth.MachineHead);
        light.Tint = Color.Clear;
        needle = art.Put(Node, "needle", art.Point("water-machine", "needle"), SodaDepth.MachineButtons).Node;
        needle.Rotation = NeedleRest;
        waterButton = Node.Add("WaterButton").Add(new MachineButton("water"));
        carbonateButton = Node.Add("CarbonateButton").Add(new MachineButton("carbonate"));
    }

    public void EnableWaterButton() => waterButton.Enable();

    public void EnableCarbonateButton() => carbonateButton.Enable();

    public Task AnimateWaterPour(SodaDrink drink) => Pour(waterButton, waterNozzle, drink);

    public Task AnimateCarbonateAdd(SodaDrink drink) => Pour(carbonateButton, carbonateNozzle, drink);

    /// <summary>
    /// The nozzle's descent is not awaited, but it takes 0.5 seconds like the button's lighting, so
    /// it is down when it opens. With 1.5 seconds of work and 0.5 for the button to go grey, the
    /// task lasts about 2.5 seconds.
    /// </summary>
    async Task Pour(MachineButton button, MachineNozzle nozzle, SodaDrink drink)
    {
        nozzle.ComeDown();
        await button.Activate();
        nozzle.Open(drink);
        await AnimateWork();
        nozzle.Close();
        nozzle.GoUp();
        await button.Deactivate();
    }

    /// <summary>Shows that the machine works: it hums and trembles, its light shines and its needle swings.</summary>
    async Task AnimateWork()
    {
        var hum = AudioController.PlaySound("machine-hum");
        light.FadeTo(1, 0.15f);
        needle.TurnBy(NeedleSwing, WaterMachineWorkTime).With(Ease.OutBack);
        // Only the trembling is awaited and so sets the length of the work. The needle and light
        // return while Pour already closes the nozzle.
        await Node.SwayAlong(WaterMachineWorkTime, Tremble);
        needle.TurnBy(-NeedleSwing, 0.8f).With(Ease.InOutSine);
        light.FadeTo(0, 0.4f);
        hum?.Stop(SoundFade);
    }

    /// <summary>
    /// Share runs from 0 to 1, which makes 112.5 radians or about 18 small circles. The strength is
    /// full up to 0.875, 0.4 at 0.95 and zero at 1, so the machine comes to rest in its place.
    /// </summary>
    static Sway Tremble(float share)
    {
        var (sin, cos) = MathF.SinCos(share * WaterMachineWorkTime * 75);
        var fading = MathF.Min(1, 8 * (1 - share));
        return new(new Vector2(0.018f * sin, 0.012f * cos) * fading, 0, default);
    }
}
