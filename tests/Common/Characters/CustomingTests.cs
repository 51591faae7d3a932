namespace Tests.Common.Characters;

public class CustomingTests
{
    static CustomingCharacterController Open(int stored)
    {
        var host = new HeadlessHost();
        Preferences.SetInt("count_characters", stored);
        return host.Start(nameof(Scenes.CharacterCustomingScene)).Run(0.1f).Scene.Root.GetBelow<CustomingCharacterController>()!;
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(3, 3)]
    [InlineData(20, 20)]
    [InlineData(21, 20)]
    public void The_row_comes_back_as_it_was_left(int stored, int shown) => Assert.Equal(shown, Open(stored).Characters.Count);

    [Fact]
    public void The_row_grows_up_to_twenty()
    {
        var row = Open(19);
        row.AddCharacter();
        row.AddCharacter();
        Assert.Equal((20, 20), (row.Characters.Count, Preferences.GetInt("count_characters")));
        Assert.Equal(95, row.Characters[^1].Node.X);
    }

    [Fact]
    public void A_second_quick_tap_on_the_arrow_leads_on_to_the_end_of_the_row()
    {
        var host = new HeadlessHost().Start(nameof(Scenes.CharacterCustomingScene)).Run(0.1f);
        host.Tap("Right").Run(0.2f).Tap("Right").Run(2);
        Assert.Equal(-5, host.Find("Row").X);
    }

    [Fact]
    [ExpectError("reading a character's look")]
    public void A_look_is_kept_as_text_and_nonsense_changes_nothing()
    {
        var character = Open(1).Characters[0];
        Assert.Equal("""{"index":0,"skinIndex":1,"hairIndex":2,"eyeHolderIndex":3,"eyeColoIndex":4}""", character.SaveToJSON());
        character.LoadFromJSON("""{"index":4,"skinIndex":2,"hairIndex":1,"eyeHolderIndex":0,"eyeColoIndex":1}""");
        character.LoadFromJSON("nonsense");
        Assert.Equal(("dark", "iris_0"),
            (character.Node.Require<Skeleton>().Worn("head"), character.Node.Require<Skeleton>().Worn("iris")));
    }
}
