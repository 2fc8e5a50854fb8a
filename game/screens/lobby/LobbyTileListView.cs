using Engine;
using KestRune.UI;

namespace Blackjack.Lobby;

/// <summary>One tile for each regular table. They are made in the carousel's content, and so are its pages.</summary>
public sealed class LobbyTileListView(Transform content, SceneObject cellTemplate)
    : SimpleListView<LobbyTileCell, RegularGameTableConfig>(content, cellTemplate);
