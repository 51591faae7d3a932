using System.Text.Json;

namespace Common.Infrastructure;

/// <summary>
/// Shows news when its scene starts, if the content that came beside the program has any: a picture and a text of the table, named in
/// <c>data/InfoPanelContainer.json</c> as <c>{ "Picture": "icons/balloon", "Text": "news" }</c>.
/// </summary>
public sealed class InfoPanelCaller : Component
{
    const string PANEL_CONTAINER_ADDRESS = "data/InfoPanelContainer.json";

    sealed record InfoPanelContainer(string Picture, string Text);

    protected override void OnStart()
    {
        if (RemoteAddressablesLoader.IsDownloaded && Assets.Find(PANEL_CONTAINER_ADDRESS) != null && InfoPanelUtils.IsCanShowed())
            Show(JsonSerializer.Deserialize<InfoPanelContainer>(Assets.ReadText(PANEL_CONTAINER_ADDRESS))!);
    }

    void Show(InfoPanelContainer news)
    {
        var panel = Node.AddDialogue("InfoPanel", new(1080, 820), (body, dim) => new DialoguePanel { pannel = body, blocker = dim });
        panel.pannel.AddImage(news.Picture, new(0, 90), new(440, 440)).KeepsShape = true;
        panel.pannel.AddLabel(LocalizationManager.GetString(news.Text), new(0, -250), 60, box: new(880, 180));
        panel.ShowPannel(true);
        panel.OnVisibleChanged += visible =>
        {
            if (!visible) InfoPanelUtils.RegisterAsViewed();
        };
    }
}
