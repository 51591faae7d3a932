namespace Yard.Dolls;

/// <summary>
/// Makes new dolls for the game. The left one is put together part by part and can be saved: a small copy then stands beside her. The right
/// one has no saved look: hair and eyes change at random, and dresses lie over her clothes.
/// </summary>
public sealed class LookYard : Scene
{
    const int Dresses = 6, Places = 5;

    int saved, dress;

    protected override void Build()
    {
        Root.Add("Camera").Add<Camera>();
        Root.AddRoom();
        var (made, plain) = (AddDoll("Made", -3), AddDoll("Plain", 3));
        var editor = made.Node.Add<CreateAvatarEdtor>();
        var settings = plain.Node.Add<PersonageSettings>();
        string[] slots = [.. plain.Slots.Where(slot => slot.Part == "outfit").Select(slot => slot.Slot)];
        var clothes = plain.Node.Add(
            new AvatarSlotController { AllDressData = [.. Enumerable.Range(0, Dresses).Select(i => DressOf(plain, slots, i))] });

        var hairs = SkinNames.All(made.Data, ItemType.Hair).Count;
        (string Icon, float X, Action Do)[] buttons =
        [
            ("icons/hair-pick", -510, () => editor.SetHair(Chance.Range(0, hairs))), ("icons/dress", -370, editor.RandomDress),
            ("ui/symbols/restart", -230, editor.Reset),
            ("ui/symbols/plus", -90, () => Root.AddDoll(editor.Save(), new((saved++ % Places - Places / 2) * 0.9f, -4), size: 0.2f)),
            ("icons/eye", 230, settings.SetRandomPersonage), ("icons/t-shirt", 370, () => clothes.SetDress(dress++ % Dresses)),
        ];
        var canvas = Root.AddCanvas().Node;
        canvas.AddButton("ui/buttons/round-neutral", "ui/symbols/back", position: new(90, -96), at: At.TopLeft)
            .Node.Add(new BackToPrevScene { ViaEmptyScene = true });
        foreach (var (icon, x, act) in buttons)
            canvas.AddButton("ui/buttons/round-neutral", icon, position: new(x, 90), size: new(126, 134), at: At.Bottom, clicked: act);
    }

    Skeleton AddDoll(string name, float x)
    {
        var node = Root.Add(name, new(x, -2.9f));
        node.Scale = new(0.62f);
        return node.Add(new Skeleton("doll", "3_4"));
    }

    static DressSlots DressOf(Skeleton doll, string[] slots, int number)
    {
        var pieces = from slot in slots
                     from piece in doll.PiecesFor(slot)
                     where piece.StartsWith($"outfit/outfit_{number}.", StringComparison.Ordinal)
                     select (slot, piece);
        return new(number, [.. pieces.Select(pair => pair.slot)], [.. pieces.Select(pair => pair.piece)]);
    }
}
