/*
 * Builds the dressing room from ExclusivePersonData.All: the dolls share one spot in the world,
 * and a canvas holds a panel of things for each kind, a bar of kinds and a list of dolls. Build
 * makes the parts in the order in which they need each other: the bar takes the panels and the
 * camera's controller, and DressingRoomController takes dolls, panels and bar. From then on clicks
 * drive it: a kind moves camera and panels, a thing dresses the current doll, and a portrait swaps
 * the doll.
 */
namespace Common.Characters.Dressing;

/// <summary>
/// Thirteen exclusive dolls, and the wardrobe that they share. Finished, but nothing in the game leads here: only tests and tools open it.
/// </summary>
[SceneName(nameof(Scenes.CharacterCustomingScene1))]
public sealed class DressingRoomScene : Scene
{
    /// <summary>
    /// DollSize scales the dolls and also the heights in BodyPositions, so the camera still finds
    /// the body parts when it changes. The other three measure the interface.
    /// </summary>
    const float DollSize = 0.8f, PanelWidth = 250, BarHeight = 200, SlotSize = 172;

    static readonly Vector2 stage = new(0, -3.7f);

    /// <summary>
    /// Each kind of thing with the way to photograph it, and how high above the floor it is worn, in pixels of the doll's art.
    /// </summary>
    static readonly (TypeSetOnPersItems Type, ItemType Photo, float Height)[] kinds =
    [
        (TypeSetOnPersItems.Hair, ItemType.Hair, 660), (TypeSetOnPersItems.Eyes, ItemType.Eyes, 640),
        (TypeSetOnPersItems.Clothes, ItemType.Dress, 350),
        (TypeSetOnPersItems.Shoes, ItemType.Shoes, 240), (TypeSetOnPersItems.Hats, ItemType.Hat, 700),
        (TypeSetOnPersItems.Glasses, ItemType.Glasses, 640),
        (TypeSetOnPersItems.Necklaces, ItemType.Beads, 500), (TypeSetOnPersItems.Earrings, ItemType.Earring, 620),
    ];

    protected override void Build()
    {
        var camera = Root.Add("Camera");
        camera.Add(new Camera { Background = Color.Hex("#FFE9E2") });
        // Heights become world positions by the doll's scale and 100 pixels to a unit: hair at 660
        // gives 660 * 0.8 / 100 = 5.28 above the stage, so y = 1.58.
        var focus = camera.Add(new DressingRoomCameraController
        {
            BodyPositions = kinds.ToDictionary(kind => kind.Type,
            kind => stage + new Vector2(0, kind.Height * DollSize / 100))
        });
        // Comes after the camera, because AddPlace looks for one below Root to set its Rim and
        // skips that if there is none.
        Root.AddPlace("boutique");
        Root.Add("Rail", new(-9.4f, -4.6f)).Add(new Sprite("dressing/boutique-rail", -40));
        Root.Add("Podium", stage - new Vector2(0, 0.29f)).Add(new Sprite("room/podium", -50));
        // ToList makes each doll just once; a lazy query would add new nodes whenever the
        // controller went through Persons.
        var persons = ExclusivePersonData.All.Select(AddPerson).ToList();
        var canvas = Root.AddCanvas().Node;
        var photographer = canvas.Add(new DollPhotographer());
        var panels = kinds.Select(kind => AddPanel(canvas, kind.Type, kind.Photo, photographer)).ToList();
        var types = AddTypeBar(canvas, panels, focus, photographer);
        // Its OnCreate listens to the things in the panels, and its OnStart brings on the first
        // doll, so the data must hold at least one.
        var room = Root.Add(new DressingRoomController { Persons = persons, AllCreateControllers = panels, TypeBar = types });
        AddDollButtons(canvas, room, focus);
        canvas.AddButton("ui/buttons/round-neutral", "ui/symbols/home", position: new(90, -76), size: new(124, 132), at: At.TopLeft)
            .Node.Add(new BackToPrevScene());
    }

    /// <summary>
    /// Person looks for the Skeleton on its own node and hides that node when created, so the doll
    /// stays out of sight until ActivatePerson.
    /// </summary>
    Person AddPerson(ExclusivePersonData data)
    {
        var node = Root.Add(data.Type.ToString(), stage);
        node.Scale = new(DollSize);
        node.Add(new Skeleton("doll", "front"));
        return node.Add(new Person { Data = data });
    }

    static ClothCreateController AddPanel(Node canvas, TypeSetOnPersItems type, ItemType photo, DollPhotographer photographer)
    {
        // Anchored to both left corners, the panel is as high as the canvas less 300, which leaves
        // room for the bar.
        var panel = canvas.AddFrame(type + " panel", at: At.Left).Node;
        (panel.Frame.Pivot, panel.Frame.AnchorMin, panel.Frame.AnchorMax, panel.Frame.Size) = (At.Left, At.BottomLeft, At.TopLeft,
            new(PanelWidth, -BarHeight - 100));
        var back = panel.AddImage("ui/panels/side-panel", name: "Back");
        back.Frame.Inset(default);
        back.Node.Scale = new(-1, 1); // mirrored, because the picture is made for the right edge
        var list = panel.AddList("Things", default, spacing: 0);
        list.Node.Frame.Inset(new(14, 50, 50, 50));
        list.Content.Size = new(PanelWidth - 64, 0);
        // Dolls without a thing of this kind are left out, so panels can differ in length.
        var things = ExclusivePersonData.All.Where(doll => doll.Things.ContainsKey(type))
            .Select(doll => AddCloth(list.Content.Node, doll, type, photo, photographer)).ToList();
        return panel.Add(new ClothCreateController { Type = type, Clothes = things, Width = PanelWidth + 20 });
    }

    static Cloth AddCloth(Node column, ExclusivePersonData doll, TypeSetOnPersItems type, ItemType photo, DollPhotographer photographer)
    {
        var name = doll.Things[type];
        var slot = column.AddButton("ui/panels/slot-normal", size: new(SlotSize), name: name);
        photographer.AddPicture(slot, photo, SkinNames.Write(type.Part!, name));
        // Goes on the button's node, since Cloth takes its taps from the Button there.
        return slot.Node.Add(new Cloth { Type = type, PersonageType = doll.Type, Name = name });
    }

    static TypeOfClothController AddTypeBar(Node canvas, IReadOnlyList<ClothCreateController> panels, DressingRoomCameraController focus,
        DollPhotographer photographer)
    {
        var bar = canvas.AddFrame("Types", size: new(kinds.Length * SlotSize, BarHeight), at: At.Top).Node;
        bar.Frame.Pivot = At.Top;
        var buttons = new Dictionary<TypeSetOnPersItems, Button>();
        foreach (var (type, photo, _) in kinds)
        {
            // The count of buttons made so far gives the place: x is 86 for the first and 258 for
            // the second.
            var button = bar.AddButton("ui/panels/slot-normal", position: new((buttons.Count + 0.5f) * SlotSize, -10), size: new(SlotSize),
                at: At.Left, name: type.ToString());
            // The first thing in the panel stands for its kind, so at least one doll must own
            // something of each kind.
            photographer.AddPicture(button, photo, SkinNames.Write(type.Part!, panels.First(panel => panel.Type == type).Clothes[0].Name));
            buttons[type] = button;
        }
        return bar.Add(new TypeOfClothController { Types = buttons, Panels = panels, Camera = focus, Height = BarHeight + 20 });
    }

    static void AddDollButtons(Node canvas, DressingRoomController room, DressingRoomCameraController focus)
    {
        var list = canvas.AddList("Dolls", new(SlotSize + 20, 0), new(-SlotSize / 2 - 30, 0), At.Right, spacing: 4);
        (list.Node.Frame.AnchorMin, list.Node.Frame.AnchorMax) = (At.BottomRight, At.TopRight);
        foreach (var doll in ExclusivePersonData.All)
        {
            var slot = list.Content.Node.AddButton("ui/panels/card", size: new(SlotSize), name: "Choose " + doll.Type);
            var portrait = slot.Node.AddPortrait();
            // The portrait wears the doll's whole set, while the doll on the stage starts without
            // it.
            foreach (var (type, name) in doll.Things) portrait.Wear(type.Part!, name);
            portrait.WearTone(doll.Tone);
            slot.Clicked += () =>
            {
                room.ActivatePersonage(doll.Type);
                focus.ReturnCamera();
            };
        }
    }
}
