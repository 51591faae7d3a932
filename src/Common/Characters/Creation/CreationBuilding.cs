namespace Common.Characters.Creation;

/// <summary>Builds the place where dolls are made: two that are ready, one to dress, and the things to put on.</summary>
public static class CreationBuilding
{
    const int CanvasOrder = 40;
    const int CommonPrice = 50, UncommonPrice = 100, RarePrice = 150;
    const float CloseAfter = 2.2f;

    /// <summary>The player's own doll is by far the largest. Prices hang above the ready ones, where no hand rests.</summary>
    const float Own = 1.2f, Ready = 0.64f, OwnFoot = -388, ReadyFoot = -392;

    static readonly Color dusk = Color.Hex("#321458");

    /// <summary>
    /// Adds the place to a floor's interface. The counter's canvas needs a higher order, so that the player sees the diamonds while paying.
    /// </summary>
    public static TestDollCreate AddCreation(this Node root, TestDollList list, ResourceViewAnimation counter)
    {
        var canvas = root.AddCanvas("Creation", CanvasOrder).Node;
        canvas.AddCurtain(dusk.WithAlpha(0.6f));
        var board = canvas.AddImage("ui/panels/dialogue", new(0, -60), new(1890, 940), name: "Board").Node;

        var (rare, uncommon, own) = (AddStage(board, "rare", new(32, ReadyFoot), Ready),
            AddStage(board, "uncommon", new(-260, ReadyFoot), Ready), AddStage(board, "common", new(-670, OwnFoot), Own));
        var rareLook = rare.Node.Add(new VisualDollSettings { WaitingId = -4 });
        var uncommonLook = uncommon.Node.Add(new VisualDollSettings { WaitingId = -5 });
        var visuals = board.Add(new VisualSkinController { Rare = rareLook, Uncommon = uncommonLook });
        var creator = board.Add(new CreatePersonController { SkinsController = own, Items = ThingRows.Add(board, new(542, -2)) });
        var stage = own.Node.GetInParents<Button>()!.Node;
        foreach (var item in creator.Items.Values.SelectMany(row => row))
        {
            var picture = item.ItemButton.Node.Find("Picture")!.Require<Image>();
            item.ItemButton.Node.Add(new PulledChoice(item.ItemButton, picture) { Receiver = stage });
        }
        creator.OnDressed += own.Node.Add<TestAnimationController>().OnSuccessPick;

        AddDice(board, new(126, 2), "Rare dice", visuals.RefreshRareSkin);
        AddDice(board, new(-166, 2), "Uncommon dice", visuals.RefreshUnCommonSkin);
        AddDice(board, new(-60, 300), "Dice", creator.RandomSkin);

        var save = board.Add(new SaveBuyDolls { DollList = list, Rare = rareLook, Uncommon = uncommonLook, Common = own });
        var buttons = new List<Button>();
        var (buyRare, buyUncommon, buyCommon) = (AddPrice(new(32, 118), 0.8f, RarePrice, DollTypeBuy.Rare),
            AddPrice(new(-260, 118), 0.8f, UncommonPrice, DollTypeBuy.Uncommon),
            AddPrice(new(-270, 300), 1, CommonPrice, DollTypeBuy.Common));
        var create = root.Add(new TestDollCreate
        {
            DollList = list, Canvas = canvas, Board = board, Doll = own, Creator = creator,
            BuyButtons = [buyRare, buyUncommon, buyCommon]
        });
        canvas.Add(new ClosesOnBack(create.HideCreateDollCanvas));
        Sell(buyRare, rare, buyRare.Buy, save.SaveRareDoll, visuals.SetRandomSkin);
        Sell(buyUncommon, uncommon, buyUncommon.Buy, save.SaveUncommonDoll, visuals.SetRandomSkin);
        Sell(buyCommon, own, () => buyCommon.BuyAndWait(CloseAfter), save.SaveCommonDoll);
        board.AddCloseButton(create.HideCreateDollCanvas);
        return create;

        BuySkinButton AddPrice(Vector2 at, float size, int price, DollTypeBuy kind)
        {
            var button = board.AddButton("ui/buttons/pill-positive", position: at, size: new Vector2(290, 148) * size,
                name: "Buy " + DollCards.KindOf(kind));
            buttons.Add(button);
            var face = button.Face!.Node;
            face.AddImage("ui/counters/diamond", new Vector2(-62, 2) * size, new(84 * size)).TakesTouches = false;
            var billing = button.Node.Add(new ResourceBilling(price));
            button.Node.Add(new BuyItemAnalytics(AnalyticPurchaseType.doll));
            button.Node.Add(new PriceTextSetter
            {
                Billing = billing,
                Text = face.AddLabel("", new Vector2(42, 2) * size, 60 * size, Color.White, new Vector2(120, 80) * size, name: "Price")
            });
            return button.Node.Add(new BuySkinButton
            {
                Billing = billing,
                Button = button,
                DollTypeBuy = kind,
                DiamondsAnimation = counter,
                AllBuyButtons = buttons,
                HasRoom = () => !list.CheckDollsCount() && list.FreeSlot != null,
            });
        }

        void Sell(BuySkinButton price, DollsSkinController doll, params Action[] steps)
        {
            price.Billing.OnPurchaseSucceeded += () =>
            {
                foreach (var step in steps[..2]) step();
                Enjoy(doll, Feeling.Jump);
                create.HideCreateDollCanvas(CloseAfter);
                if (steps.Length > 2) board.Invoke(steps[2], CloseAfter);
            };
        }
    }

    static DollsSkinController AddStage(Node board, string kind, Vector2 foot, float scale)
    {
        var size = new Vector2(400, 640) * scale;
        var arch = board.AddImage("ui/roster/stage-" + kind, foot + new Vector2(0, size.Y / 2), size, name: "Stage " + kind);
        var doll = arch.Node.AddStage("Doll", new(0, -226 * scale)).AddDoll(-1, front: true, size: 0.585f * scale);
        arch.Node.Add(new Button()).Clicked += () => Enjoy(doll, Feeling.Wave);
        return doll;
    }

    static void AddDice(Node board, Vector2 at, string name, Action roll)
    {
        var dice = board.AddButton("ui/buttons/round-neutral", "ui/symbols/dice", position: at, size: new(124, 132), name: name);
        dice.Clicked += () =>
        {
            dice.Face!.Node.TurnBy(-360, 0.5f).With(Ease.OutBack);
            roll();
        };
    }

    static void Enjoy(DollsSkinController doll, int how) =>
        doll.Node.Require<PersonageAnimationController>().FunAnimationThenIdle(how, PersonagePosition.STAY);
}
