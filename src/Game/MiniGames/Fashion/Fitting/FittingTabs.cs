/*
 * Builds the whole wardrobe in one constructor: a list of slots for each kind at the right edge, a
 * tab for each at the left, and loaders for the things of feasts. AddList and AddItem make the
 * ordinary slots at once; AddLoader only prepares the feast ones, and FillSlot makes one when it
 * is called back with an empty slot. Both ways go through AddPrice for things that cost something.
 * These methods share the photographer and the set of worn names, so both must be set before the
 * first list is built.
 */
using Common.Characters.Fitting;

namespace Game.MiniGames.Fashion.Fitting;

/// <summary>Builds the tabs at the left edge, and the list of each kind at the right one.</summary>
sealed class FittingTabs
{
    /// <summary>
    /// TabStep is smaller than TabSize, so the frames of neighbouring tabs overlap by 12 units.
    /// </summary>
    const float SlotSize = 184, TabSize = 132, TabStep = 120, ListWidth = 416, ListHeight = 960, TabsWidth = 166;
    const string NoneIcon = "icons/prohibited";

    /// <summary>All kinds of things, from the most to the least popular.</summary>
    static readonly ItemType[] allKinds =
        [ItemType.Glasses, ItemType.Hat, ItemType.Dress, ItemType.Shoes, ItemType.Earring, ItemType.Beads, ItemType.Masks];

    /// <summary>The thing that stands for its kind on the tab.</summary>
    static readonly Dictionary<ItemType, string> examples = new()
    {
        [ItemType.Glasses] = "glasses_1", [ItemType.Hat] = "hat_0", [ItemType.Dress] = "outfit_5", [ItemType.Shoes] = "shoes_0",
        [ItemType.Earring] = "earrings_4", [ItemType.Beads] = "beads_0", [ItemType.Masks] = "mask_2",
    };

    /// <summary>The prices in diamonds; all other things are free.</summary>
    static readonly Dictionary<string, int> prices = new()
    {
        ["glasses_4"] = 15, ["glasses_9"] = 20, ["hat_4"] = 30, ["hat_8"] = 20,
        ["outfit_10"] = 50, ["outfit_11"] = 40, ["shoes_5"] = 20, ["shoes_9"] = 25,
        ["earrings_5"] = 15, ["beads_3"] = 15,
    };

    /// <summary>Things that cost nothing while a feast lasts.</summary>
    static readonly Dictionary<string, Event> gifts = new() { ["shoes_5"] = Event.WinterHolidays, ["shoes_9"] = Event.Summer };

    readonly DollPhotographer photographer;
    /// <summary>
    /// The names, without their parts, of what the doll wore when the wardrobe was built. It isn't
    /// updated later, so a thing that is only tried on here doesn't count as owned.
    /// </summary>
    readonly HashSet<string> worn;

    public FittingTabs(Node canvas, DollsSkinController doll)
    {
        Holder = canvas.AddFilling("Wardrobe").Node;
        photographer = Holder.Add(new DollPhotographer());
        worn = [.. doll.GetSkinsList().Select(skin => SkinNames.Read(skin).Name)];
        var panel = Holder.AddImage("ui/panels/side-panel", size: new(ListWidth, ListHeight), at: At.Right, name: "Things").Node;
        panel.Frame.Pivot = At.Right;
        Things = panel.Add(new PanelMover { ShowPosition = default, HidePosition = new(ListWidth + 40, 0) });
        var hair = SkinNames.Read(doll.GetCurrentSkinByItemType(ItemType.Hair)).Name;
        // Earrings are left out altogether if the doll's hair covers her ears. Everything below
        // must therefore use this array and not allKinds.
        ItemType[] kinds = [.. allKinds.Where(kind => kind != ItemType.Earring || !Hairstyles.CoversEars(hair))];
        // ToList matters: AddList creates nodes, and a lazy query would build the lists again at
        // each pass. The lists have the same order as kinds, so an index in one fits the other.
        var lists = kinds.Select(kind => AddList(panel, kind)).ToList();
        var size = new Vector2(TabsWidth, kinds.Length * TabStep + 50);
        var tabs = Holder.AddImage("ui/panels/side-panel", size: size, at: At.Left, name: "Kinds").Node;
        (tabs.Frame.Pivot, tabs.Scale) = (At.Right, new(-1, 1)); // mirrored, because the picture is drawn for the right edge
        Kinds = tabs.Add(new PanelMover { ShowPosition = new(0, -66), HidePosition = new(-TabsWidth - 40, -66) });
        // The tabs are spread evenly around the middle: with seven kinds the offsets run from 360
        // down to -360, with six from 300 to -300.
        Panels = Holder.Add(new PanelController
        {
            categories = [.. kinds.Select((kind, i) => AddTab(tabs, kind, ((kinds.Length - 1) / 2f - i) * TabStep))], items = lists,
        });
        // One loader serves one kind during one feast. The two hats of the winter holidays, for
        // example, share a loader, while the mask of that feast gets its own.
        var feasts = EventGarment.All.Where(garment => kinds.Contains(garment.Type)).GroupBy(garment => (garment.Event, garment.Type));
        var loaders = feasts.Select(garments => AddLoader(lists[Array.IndexOf(kinds, garments.Key.Type)], garments.Key.Event, garments))
            .ToList();
        Items = Holder.Add(new ItemData
        {
            SkinsController = doll, ItemsHolder = panel,
            EventLoadersController = Holder.Add(new EventLoadersController { eventObjectsItemsLoader = loaders }),
        });
    }

    public Node Holder { get; }
    public PanelMover Things { get; }
    public PanelMover Kinds { get; }
    public PanelController Panels { get; }
    public ItemData Items { get; }

    CategoryButton AddTab(Node tabs, ItemType kind, float y)
    {
        var button = tabs.AddButton("ui/panels/slot-normal", position: new(8, y + 3), size: new(TabSize), name: "Kind" + kind);
        // Mirrors the button once more, which cancels the mirroring of the panel, so that the
        // picture on the tab isn't reversed.
        button.Node.Scale = new(-1, 1);
        SelectedIconChanger.AddTo(button);
        // A kind without an entry in examples throws here, so each new kind in allKinds needs one.
        var picture = photographer.AddPicture(button, kind, SkinNames.Write(SkinNames.PartOf(kind.ToEntry()), examples[kind]));
        button.Node.Add(new PulledChoice(button, picture));
        return button.Node.Add(new CategoryButton { CategoryToShow = kind });
    }

    ItemCategory AddList(Node panel, ItemType kind)
    {
        var view = panel.AddFrame(kind + "s", new(10, 0), new(ListWidth - 36, ListHeight - 84)).Node;
        view.Add(new FrameMask());
        view.Add(new Image { Tint = Color.Clear });
        // The height starts at 0, because the grid fits it to its rows. In width, two slots of 184
        // and the rims take 376 of the 380 units.
        var content = view.Add("Content").Add(new Frame { Anchor = At.TopLeft, Pivot = At.TopLeft, Size = new(ListWidth - 36, 0) });
        content.Node.Add(new Grid { Cell = new(SlotSize), Columns = 2, FitsContent = true, Align = At.Top, Rims = new(4, 4, 4, 4) });
        view.Add(new ScrollView { Content = content });
        // The empty choice must come first in the list, because AddLoader counts on it at index 0.
        if (IsOptional(kind)) AddItem(content.Node, kind, SkinVariant.Nothing);
        foreach (var skin in SkinNames.All(SkeletonData.Load("doll"), kind).Where(IsForSale)) AddItem(content.Node, kind, skin);
        return view.Add(new ItemCategory { Type = kind });
    }

    EventContentItemsLoader AddLoader(ItemCategory list, Event feast, IEnumerable<EventGarment> garments)
    {
        // The parent is found by the name that AddList gives to the content node, so the two names
        // must stay the same.
        var loader = Holder.Add(new EventContentItemsLoader
        {
            Event = feast, Parent = list.Node.Find("Content")!,
            Assets = [.. garments.Select(garment =>
            {
                // Worn things are given here already, while the assets are collected, so the doll
                // keeps hers even if the slot is never filled.
                if (worn.Contains(garment.Name)) ContentItem.Give(ContentItem.GarmentID(garment.Name));
                return (ContentItem.GarmentID(garment.Name), (Action<Node>)(slot => FillSlot(slot, garment)));
            })],
        });
        // Feast things start at index 1 where index 0 holds the empty choice, otherwise at 0.
        Holder.Add(new UIItemsReplacer { currentEvent = feast, evenButtonsLoader = loader, First = IsOptional(list.Type) ? 1 : 0 });
        return loader;
    }

    void FillSlot(Node slot, EventGarment garment)
    {
        slot.Name = $"{garment.Type}-{garment.Name}";
        slot.Add(new Frame { Size = new(SlotSize) });
        var button = slot.Add(new Image("ui/panels/slot-normal")).MakeButton();
        var view = SelectedIconChanger.AddTo(button);
        var skin = SkinNames.Write(SkinNames.PartOf(garment.Type.ToEntry()), garment.Name);
        var picture = photographer.AddPicture(button, garment.Type, skin);
        AddPrice(slot, new(garment.Price, garment.Currency), garment.Name, picture, view);
        slot.Add(new PulledChoice(slot.Add(new SkinItemButton { ItemType = garment.Type, Skin = skin }), picture));
    }

    /// <summary>
    /// Adds a price, but not to what the doll wore when she came: she can take it off and put it on again, even at later visits.
    /// </summary>
    void AddPrice(Node slot, ResourceBilling price, string name, Image picture, SelectedIconChanger view)
    {
        var id = ContentItem.GarmentID(name);
        if (worn.Contains(name)) ContentItem.Give(id);
        slot.Add(price);
        // A name that isn't among the gifts gets the default value of Event.
        slot.Add(new ContentItem { StartType = LockType.Paid, UniqueID = id, Event = gifts.GetValueOrDefault(name) });
        slot.Add<ContentItemUnlocker>();
        slot.Add(new LockView { Icon = picture, Slot = view });
    }

    /// <summary>
    /// A dress and shoes can only be exchanged, not taken off, so their lists have no empty choice.
    /// </summary>
    static bool IsOptional(ItemType kind) => kind is not (ItemType.Dress or ItemType.Shoes);

    /// <summary>
    /// Whether the thing is offered here. Masters' clothes, swimsuits and the face cream belong to other places, and feasts bring their own
    /// things.
    /// </summary>
    static bool IsForSale(string skin) =>
        !(EventGarment.All.Any(garment => garment.Name == SkinNames.Read(skin).Name) || skin.Contains("master") || skin.Contains("swimsuit")
            || skin.Contains("bathrobe") || skin.EndsWith("mask_0"));

    void AddItem(Node list, ItemType kind, string skin)
    {
        var name = skin == SkinVariant.Nothing ? "none" : SkinNames.Read(skin).Name;
        var button = list.AddButton("ui/panels/slot-normal", size: new(SlotSize), name: $"{kind}-{name}");
        var view = SelectedIconChanger.AddTo(button);
        var picture = skin == SkinVariant.Nothing
            ? button.Face!.Node.AddImage(NoneIcon, size: new(92)) : photographer.AddPicture(button, kind, skin);
        picture.TakesTouches = false;
        // A name without a price yields 0, and its slot then gets neither a price nor a lock. This
        // also holds for the empty choice.
        var price = prices.GetValueOrDefault(name);
        if (price > 0) AddPrice(button.Node, new(price), name, picture, view);
        button.Node.Add(new PulledChoice(button.Node.Add(new SkinItemButton { ItemType = kind, Skin = skin }), picture));
    }
}
