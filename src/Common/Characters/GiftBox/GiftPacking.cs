namespace Common.Characters.GiftBox;

/// <summary>
/// An open gift box. Whatever lies in its <see cref="Holder"/> is covered with paper; then come lid, ribbon and bow, and the child can
/// decorate the box.
/// </summary>
public sealed class GiftPacking : Component
{
    const int Content = 2, Front = 3;

    /// <summary>How far the present sinks below the paper, and the scale that it shrinks to.</summary>
    const float SunkBy = 0.2f, SunkScale = 0.55f;

    static readonly BoxState[] chain = [BoxState.PackPaper, BoxState.Close, BoxState.ApplyStrip, BoxState.ApplyBow];

    readonly List<Node> folds = [];
    Node rim = null!, tissue = null!, sticker = null!;

    /// <summary>The lid, the ribbons and the bow.</summary>
    public CustomizedBox Box { get; private set; } = null!;

    /// <summary>Where the present stands: the bottom of the box. About 2.4 units of width have room there.</summary>
    public Node Holder { get; private set; } = null!;

    /// <summary>Adds an open box, with its foot at the node.</summary>
    public static GiftPacking AddTo(Node node, int order = 0)
    {
        node.Add(new SortingGroup { SortingOrder = order });
        return node.Add(new GiftPacking());
    }

    protected override void OnCreate()
    {
        Node.Add("Inside", BoxView.Middle).Add(new Sprite("gift/inside"));
        tissue = Node.Add("Tissue", new(0, 1.7f));
        tissue.Add("Sheets", BoxView.Middle - tissue.Position).Add(new Sprite("gift/tissue", 1));
        Holder = Node.Add("Holder", new(0, 0.5f));
        Holder.Add(new SortingGroup { SortingOrder = Content });
        Box = Node.Add("Outside").Add(new CustomizedBox { SortingOrder = Front });
        rim = Node.Add("Rim", BoxView.Middle);
        rim.Add(new Sprite("gift/rim", Front));
        foreach (var side in (float[])[1, -1])
        {
            var fold = Node.Add("Fold", new(-1.38f * side, 1.82f));
            fold.Scale = new(side, 1);
            fold.Add(new Sprite("gift/fold", Front) { Pivot = new(20, 100) });
            folds.Add(fold);
        }
        sticker = Node.Add("Sticker", new(0, 2.1f));
        sticker.Add(new Sprite("gift/sticker", Front));
        Open();
    }

    /// <summary>Plays a step of packing, or all of them, to its end.</summary>
    public async Task ActivateState(BoxState state)
    {
        switch (state)
        {
            case BoxState.Opened: Open(); break;
            case BoxState.PackPaper: await PackPaper(); break;
            case BoxState.Close: await Close(); break;
            case BoxState.ApplyStrip: await ApplyStrip(); break;
            case BoxState.ApplyBow: await ApplyBow(); break;
            case BoxState.ChainedPacking:
                foreach (var step in chain) await ActivateState(step);
                break;
        }
    }

    void Open()
    {
        foreach (var part in Enum.GetValues<BoxPart>()) Box.View[part].Active = false;
        foreach (var thing in (Node[])[.. folds, sticker]) thing.Active = false;
        foreach (var thing in (Node[])[rim, tissue, Holder]) thing.Active = true;
        (tissue.Scale, Holder.Scale, Holder.Position) = (Vector2.One, Vector2.One, new(0, 0.5f));
    }

    /// <summary>The present sinks into the paper, which is folded over it from both sides and closed with a sticker.</summary>
    async Task PackPaper()
    {
        AudioController.PlaySound("sfx_pack_in_paper");
        Holder.MoveLocalTo(new(0, SunkBy), 0.5f).With(Ease.InOutSine);
        Holder.ScaleTo(SunkScale, 0.5f).With(Ease.InOutSine);
        tissue.ScaleTo(new Vector2(0.7f, 0.25f), 0.6f).With(Ease.InSine);
        await Delay.Seconds(0.25f);
        foreach (var fold in folds)
        {
            fold.Active = true;
            var side = fold.Scale.X;
            fold.TurnTo(0, 0.4f).From(side * 100).With(Ease.OutBack);
            fold.ScaleTo(new Vector2(side, 1), 0.4f).From(new Vector2(side * 0.5f, 0.7f));
            await Delay.Seconds(0.22f);
        }
        await Delay.Seconds(0.2f);
        AudioController.PlaySound("sfx_sticking_sticker");
        sticker.Active = true;
        await sticker.ScaleTo(0.8f, 0.3f).From(new(1.8f)).With(Ease.OutBack).AsTask();
        await Delay.Seconds(0.25f);
    }

    async Task Close()
    {
        AudioController.PlaySound("sfx_wrapper_comical");
        var lid = Box.View[BoxPart.Top];
        lid.Active = true;
        lid.TurnTo(0, 0.5f).From(-14);
        await lid.MoveLocalTo(BoxView.Middle, 0.6f).From(BoxView.Middle + new Vector2(0, 4)).With(Ease.OutBounce).AsTask();
        foreach (var thing in (Node[])[.. folds, rim, sticker, tissue, Holder]) thing.Active = false;
        await Box.Node.PunchScale(new Vector2(0.05f, -0.06f), 0.3f, 4).AsTask();
    }

    /// <summary>Unrolls the ribbons from the lid. A ribbon that was chosen before is kept.</summary>
    async Task ApplyStrip()
    {
        AudioController.PlaySound("sfx_ribbons");
        var strips = Shown(BoxPart.Strips);
        var top = new Vector2(0, 2.5f);     // the ribbon unrolls from the lid
        await Tween.Value(0, 1, 0.45f, share =>
        {
            strips.Scale = new(1, share);
            strips.Position = Vector2.Lerp(top, BoxView.Middle, share);
        }).With(Ease.OutSine).BoundTo(strips).AsTask();
    }

    async Task ApplyBow()
    {
        AudioController.PlaySound("sfx_bow");
        var bow = Shown(BoxPart.Bow);
        await bow.MoveLocalTo(BoxView.Middle, 0.45f).From(BoxView.Middle + new Vector2(0, 2)).With(Ease.OutBounce).AsTask();
        Particles.Show(Effects.Stars, Box.Node.WorldPosition + new Vector2(0, 2.6f) * Box.Node.WorldScale);
        await Box.Node.PunchScale(0.05f, 0.4f, 4).AsTask();
    }

    Node Shown(BoxPart part)
    {
        var sprite = Box.View[part].Require<Sprite>();
        if (sprite.Picture == null) Box.View.Show(part, 1);
        sprite.Node.Active = true;
        return sprite.Node;
    }
}
