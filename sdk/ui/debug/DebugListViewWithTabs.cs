using Engine;

namespace KestRune.UI.DebugElements;

/// <summary>A list with a row of buttons above it, each of which shows other rows.</summary>
[PartOfOwner]
public sealed class DebugListViewWithTabs
{
    readonly Transform tabContent;
    readonly SceneObject tabButtonTemplate;
    readonly DebugListView listView;
    readonly List<Button> tabModels = [];
    IReadOnlyDictionary<string, List<IElementModel>> tabToModelsList = new Dictionary<string, List<IElementModel>>();
    string currentTab = "";

    /// <param name="tabContent">Holds the buttons.</param>
    /// <param name="tabButtonTemplate">Has a <see cref="ButtonElementView"/>.</param>
    /// <param name="listView">Shows the rows.</param>
    public DebugListViewWithTabs(Transform tabContent, SceneObject tabButtonTemplate, DebugListView listView)
    {
        this.tabContent = tabContent;
        this.tabButtonTemplate = tabButtonTemplate;
        this.listView = listView;
    }

    public string CurrentTab
    {
        get => currentTab;
        set => ChangeTab(value);
    }

    /// <summary>Adds a button for each name and shows the rows of the first one.</summary>
    public void BindModelsToTab(IReadOnlyDictionary<string, List<IElementModel>> itemsWithTabs)
    {
        tabToModelsList = itemsWithTabs;
        foreach (var tabName in itemsWithTabs.Keys)
        {
            var model = new Button { LabelText = tabName, OnClick = () => ChangeTab(tabName) };
            tabButtonTemplate.Copy(tabContent).Get<ButtonElementView>()!.SetModel(model);
            tabModels.Add(model);
        }

        ChangeTab(itemsWithTabs.Keys.First());
    }

    public void ChangeTab(string tabName)
    {
        currentTab = tabName;
        listView.Clear();
        listView.SetItems(tabToModelsList[tabName]);
        foreach (var model in tabModels) model.Interactable = model.LabelText != tabName;
    }

    public void Clear()
    {
        listView.Clear();
        tabToModelsList = new Dictionary<string, List<IElementModel>>();
        foreach (var tab in tabContent.LivingChildren.ToArray()) tab.Object.Destroy();
        tabModels.Clear();
    }

    public void RefreshCurrentTabItems() => listView.RefreshItems();

    public void RefreshCurrentTabItems(IReadOnlyList<IElementModel> items) => listView.RefreshItems(items);
}
