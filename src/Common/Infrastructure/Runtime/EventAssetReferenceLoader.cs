namespace Common.Infrastructure;

/// <summary>Content of one feast, which may be loaded only while that feast is on.</summary>
public sealed class EventAssetReferenceLoader(Event ownEvent) : AssetReferenceLoader
{
    public override bool IsCanLoad =>
        RemoteAddressablesLoader.IsDownloaded && EventsDataProvider.IsLoaded && EventsDataProvider.GetCurrentEvent() == ownEvent
            && ownEvent.HasContent;
}
