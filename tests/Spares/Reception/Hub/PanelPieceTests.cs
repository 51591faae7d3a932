using Spares.Reception.Hub.Panels;
using Tests.Engine;

namespace Tests.Spares.Reception.Hub;

public class PanelPieceTests
{
    [Fact]
    public void Texts_take_turns_also_in_a_pause_and_begin_anew_when_shown_again()
    {
        var host = Stage.Start();
        var label = host.Scene.Root.AddCanvas().Node.AddLabel("");
        label.Node.Add(new LocalizedTextSwitcher("game_name", "play_btn", "privacy_policy") { interval = 2 });
        var first = label.Text;
        Time.Scale = 0;
        var seen = new List<string>();
        for (var i = 0; i < 4; i++, host.Run(2)) seen.Add(label.Text);
        Assert.Equal(3, seen.Distinct().Count());
        Assert.Equal((first, first), (seen[0], seen[3]));
        label.Node.Active = false;
        label.Node.Active = true;
        Assert.Equal(first, label.Text);
    }

    [Fact]
    public void A_panel_shows_one_button_after_the_other()
    {
        var panel = Stage.Start().Scene.Root.AddCanvas().Node;
        var first = panel.AddButton("ui/buttons/round-neutral");
        panel.AddLabel("between");
        var second = panel.AddButton("ui/buttons/round-neutral");
        var items = panel.Add(new PanelItemsActivator());
        items.DisableAllButtons();
        items.EnableButton(1);
        items.EnableButton(2);
        Assert.Equal((false, true), (first.Interactable, second.Interactable));
    }
}
