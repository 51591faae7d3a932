/*
 * Lights the evening scene with sprites laid over the picture. Add creates them and fills the
 * lists before the component joins the house; OnStart then schedules every fade, counted in
 * seconds from beginsAt. Lamp glows fade in, whereas rooms brighten because a dark overlay fades
 * out. The city's windows each run an endless loop of their own.
 */
namespace Game.MainMenu;

/// <summary>
/// Evening: the street's lamps come on, then the building's floors from the ground up, and windows in the city come and go.
/// </summary>
sealed class MenuLights : Component
{
    const float FirstRoom = 0.35f, PerRoom = 0.16f;

    float beginsAt;
    readonly List<Sprite> rooms = [], lamps = [], windows = [];

    public static void Add(Node city, Node house, Node street, float beginsAt)
    {
        var lights = new MenuLights { beginsAt = beginsAt };
        foreach (var place in MenuArt.Windows) lights.windows.Add(city.AddPiece("window", place.X, place.Y, 1));
        foreach (var room in MenuArt.Rooms) lights.rooms.Add(house.AddPiece("house/night", room.X, room.Y, 10));
        foreach (var lamp in MenuArt.Lamps)
        {
            // A smaller y is higher in the picture, so post and glow sit above the lamp's given
            // point, with the glow sorted behind.
            street.AddPiece("street/lamp", lamp.X, lamp.Y - 140, 0);
            lights.lamps.Add(street.AddPiece("street/lamp-glow", lamp.X, lamp.Y - 214, -1));
        }
        house.Add(lights);
    }

    protected override void OnStart()
    {
        for (var i = 0; i < lamps.Count; i++) Light(lamps[i], 0, 1, beginsAt + 0.1f + 0.1f * i);
        for (var i = 0; i < rooms.Count; i++)
        {
            // With beginsAt 4.1 the rooms follow at 4.45, 4.61, 4.77 and 4.93, each with a tick.
            var after = beginsAt + FirstRoom + PerRoom * i;
            Light(rooms[i], 0.72f, 0, after);
            this.Invoke(() => AudioController.PlaySound("tick"), after);
        }
        foreach (var window in windows) Run(ComeAndGo(window));
    }

    /// <summary>The light flickers on, as old lamps do.</summary>
    static void Light(Sprite light, float from, float to, float after)
    {
        // Set at once, since the fade itself waits.
        light.Tint = Color.White.WithAlpha(from);
        light.FadeTo(to, 0.32f).With(Ease.InOutBounce).After(after);
    }

    static IEnumerator ComeAndGo(Sprite window)
    {
        var isOn = Chance.Coin;
        window.Tint = Color.White.WithAlpha(isOn ? 0.9f : 0);
        while (true)
        {
            yield return Wait.Seconds(Chance.Range(2f, 9f));
            isOn = !isOn;
            yield return window.FadeTo(isOn ? 0.9f : 0, 0.4f);
        }
    }
}
