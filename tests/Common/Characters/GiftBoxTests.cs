namespace Tests.Common.Characters;

public class GiftBoxTests
{
    [Fact]
    public void Three_presses_decorate_the_box_and_the_floors_show_it_so()
    {
        var host = new HeadlessHost().Start("GiftYard").Run(6);
        foreach (var choice in new[] { "Top3", "Strips4", "Bow2" }) host.Tap(choice).Run(2).Tap("Apply").Run(2);
        Assert.Equal((3, 4, 2), (CustomizedBox.Skin[BoxPart.Top], CustomizedBox.Skin[BoxPart.Strips], CustomizedBox.Skin[BoxPart.Bow]));

        var box = host.Scene.Root.Add("Box");
        box.Add(new ReceptionBoxSkinSetter());
        Assert.Equal(["gift/box", "gift/top-3", "gift/strips-4", "gift/bow-2"],
            box.Children.Select(part => part.Require<Sprite>().Picture!.Name));
    }
}
